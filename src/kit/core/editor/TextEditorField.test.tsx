import { render, screen, userEvent } from '@testing-library/react-native';
import { Formik } from 'formik';
import { IntlProvider } from 'react-intl';
import { object, string } from 'yup';
import { announce } from '@/platform/screen/announce';
import { Form } from '../form/Form';
import { SubmitButton } from '../form/SubmitButton';
import { TextEditorField } from './TextEditorField';

jest.mock('@/platform/screen/announce', () => ({ announce: jest.fn() }));

const schema = object({ about: object({ raw: string().required('This field is required') }) });
const saveLabel = 'Save';
const onSubmit = jest.fn();

const show = (value?: string) => {
  render(
    <IntlProvider locale="en">
      <Formik
        initialValues={{ about: { html: '', raw: '' } }}
        validationSchema={schema}
        onSubmit={(values) => onSubmit(values.about)}
      >
        <Form>
          <TextEditorField name="about" label="Description" value={value} showCharCounter maxLength={500} />
          <SubmitButton>{saveLabel}</SubmitButton>
        </Form>
      </Formik>
    </IntlProvider>,
  );
  return userEvent.setup();
};
const input = () => screen.getByLabelText('Editor input box');
const save = () => screen.getByRole('button', { name: saveLabel });

it('holds a text as HTML and as it was typed, and counts it', async () => {
  const user = show();
  expect(screen.getByText('0/500')).toBeOnTheScreen();
  await user.press(save());
  expect(await screen.findByText('Error: Description is required')).toBeOnTheScreen();

  await user.type(input(), 'Oak <2 m>\n& more');
  expect(screen.getByText('16/500')).toBeOnTheScreen();
  expect(announce).toHaveBeenLastCalledWith('16 characters used out of 500', 'polite');
  await user.press(save());
  expect(onSubmit).toHaveBeenLastCalledWith({
    html: '<p>Oak &lt;2 m&gt;</p><p>&amp; more</p>',
    raw: 'Oak <2 m>\n& more',
  });
});

it('leaves the formats of a loaded text alone until it is changed', async () => {
  const html = '<p>Solid <b>oak</b></p><ul><li>Six chairs</li></ul>';
  const user = show(html);
  expect(input()).toHaveDisplayValue('Solid oak\n• Six chairs');
  await user.press(save());
  expect(onSubmit).toHaveBeenLastCalledWith({ html, raw: 'Solid oak\n• Six chairs' });
});
