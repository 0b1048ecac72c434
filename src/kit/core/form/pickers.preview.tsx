import { Formik } from 'formik';
import { useState } from 'react';
import { object, string } from 'yup';
import { LocationField } from '@/kit/features/place/LocationField';
import type { DateRange } from '../calendar/chooseDay';
import { DateRangePicker } from '../calendar/DateRangePicker';
import { FileSelect } from '../file/FileSelect';
import { HeartOutlined } from '../icons/HeartOutlined';
import { Text } from '../Text';
import { Form } from './Form';
import { ModalFormField } from './ModalFormField';
import { ModalFormFieldSelection } from './ModalFormFieldSelection';
import { RadioBox } from './RadioBox';
import { SubmitButton } from './SubmitButton';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonField } from './ToggleButtonGroup';

const schema = object({ category: string().required('This field is required') });
const texts = { free: 'Free', paid: 'Paid', donation: 'Donation', photo: 'Add a photo', save: 'Save' };

const rates = ['Per hour', 'Per visit'].map((label) => ({ id: label, value: label, label }));

const boxes = [
  { value: 'deactivate', label: 'Deactivate', text: 'Your listings are hidden until you come back.' },
  { value: 'delete', label: 'Delete', text: 'Your account and all that belongs to it are gone for good.' },
];

const Heart = ({ selected = false }) => <HeartOutlined color={selected ? 'primary' : 'secondary'} />;

function Pickers() {
  const [dates, setDates] = useState<DateRange>({
    startDate: new Date(2030, 4, 7),
    endDate: new Date(2030, 4, 16),
  });
  const [box, setBox] = useState('deactivate');
  const [file, setFile] = useState('');
  return (
    <>
      <Formik
        initialValues={{ price: 'paid', category: '', rate: 'Per hour', zipCode: '' }}
        validationSchema={schema}
        onSubmit={() => undefined}
      >
        <Form>
          <ToggleButtonField id="price" label="Price">
            <ToggleButton value="free" showCheckMark>
              {texts.free}
            </ToggleButton>
            <ToggleButton value="paid" showCheckMark>
              {texts.paid}
            </ToggleButton>
            <ToggleButton value="donation" aria-label={texts.donation}>
              <Heart />
            </ToggleButton>
          </ToggleButtonField>
          <ModalFormField
            fieldName="category"
            title="Category"
            variant="small"
            modalContent={<Text>Cars</Text>}
          />
          <ModalFormField
            fieldName="price"
            title="Shift type"
            selectedLabel="Full-time"
            weight="strong"
            isRequired={false}
            modalContent={<Text>Full-time</Text>}
          />
          <ModalFormFieldSelection fieldName="rate" title="Rate" variant="small" options={rates} />
          <LocationField name="zipCode" city="Bellevue" state="WA" onGetMyLocation={async () => '98004'} />
          <SubmitButton>{texts.save}</SubmitButton>
        </Form>
      </Formik>
      {boxes.map((props) => (
        <RadioBox
          key={props.value}
          {...props}
          checked={box === props.value}
          onChange={(_, value) => setBox(value)}
        />
      ))}
      <DateRangePicker dates={dates} minDate={new Date(2030, 4, 4)} onChange={setDates} />
      <FileSelect fileTypes={['image/jpeg']} onSelect={({ files }) => setFile(files[0]?.name ?? '')}>
        {file || texts.photo}
      </FileSelect>
    </>
  );
}

export const preview = { title: 'Pickers', Component: Pickers };
