import { Formik } from 'formik';
import { object, string } from 'yup';
import { SearchOutlined } from '../icons/SearchOutlined';
import { Form } from './Form';
import { Input } from './Input';
import { InputBase } from './InputBase';
import { KeywordsField } from './KeywordsField';
import { PasswordField } from './PasswordField';
import { PriceField } from './PriceField';
import { SubmitButton } from './SubmitButton';
import { SuffixedInput } from './SuffixedInput';
import { TextField } from './TextField';

const schema = object({
  email: string().required('This field is required').email('Enter a valid email'),
  title: string().required('This field is required'),
});
const values = {
  email: 'anna',
  off: 'anna@lindora.test',
  title: '',
  password: 'secret',
  about: 'Solid oak, two metres.',
  price: '120',
};
const keywords = ['Guitar', 'Amplifier', 'Drums', 'Piano'];
const chosenKeywords = ['Guitar', 'Drums'];
const submitLabel = 'Save';

export const preview = {
  title: 'Fields',
  Component: () => (
    <Formik
      initialValues={values}
      initialTouched={{ email: true }}
      validationSchema={schema}
      validateOnMount
      onSubmit={() => new Promise((resolve) => setTimeout(resolve, 1500))}
    >
      <Form>
        <Input aria-label="Search" placeholder="Search" startAdornment={<SearchOutlined />} />
        <TextField
          name="title"
          label="Title"
          helpText="What are you selling?"
          tooltip="A short name sells best."
        />
        <TextField name="email" label="Email" type="email" />
        <TextField
          name="about"
          label="Description"
          showCharCounter
          maxLength={500}
          InputProps={{ multiline: true, rows: 3 }}
        />
        <PasswordField name="password" label="Password" />
        <PriceField name="price" label="Price" />
        <TextField name="off" label="Off" InputProps={{ disabled: true }} />
        <SuffixedInput aria-label="Mileage" placeholder="0" suffix="miles" />
        <InputBase aria-label="Without a frame" placeholder="Without a frame" />
        <KeywordsField
          aria-label="Keywords"
          keywords={keywords}
          selected={chosenKeywords}
          onChange={() => undefined}
        />
        <SubmitButton fullWidth>{submitLabel}</SubmitButton>
      </Form>
    </Formik>
  ),
};
