import { Formik } from 'formik';
import { object, string } from 'yup';
import { Form } from '../form/Form';
import { SubmitButton } from '../form/SubmitButton';
import { TextEditor } from './TextEditor';
import { TextEditorField } from './TextEditorField';

const schema = object({ about: object({ raw: string().required('This field is required') }) });
const empty = { html: '', raw: '' };
const loaded = '<p>Solid <b>oak</b>, two metres.</p><ul><li>Six chairs</li><li><i>No</i> scratches</li></ul>';
const submitLabel = 'Save';

export const preview = {
  title: 'Text editor',
  Component: () => (
    <>
      <TextEditor value={loaded} rows={5} />
      <Formik initialValues={{ about: empty }} validationSchema={schema} onSubmit={() => undefined}>
        <Form>
          <TextEditorField
            name="about"
            label="Description"
            placeholder="What are you selling?"
            helpText="Buyers read this first."
            showCharCounter
            maxLength={60}
            TextEditorProps={{ rows: 3, maxLength: 60 }}
          />
          <SubmitButton>{submitLabel}</SubmitButton>
        </Form>
      </Formik>
    </>
  ),
};
