import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Formik } from 'formik';
import { IntlProvider } from 'react-intl';
import { TextInput } from 'react-native';
import { object, string } from 'yup';
import { Form } from './Form';
import { PasswordField } from './PasswordField';
import { PriceField } from './PriceField';
import { SubmitButton } from './SubmitButton';
import { TextField } from './TextField';

const schema = object({
  email: string().required('This field is required').email('Enter a valid email'),
  password: string().required('This field is required'),
});

const sendLabel = 'Send';

function renderForm(onSubmit: (values: object) => Promise<void> | void = jest.fn()) {
  render(
    <IntlProvider locale="en">
      <Formik
        initialValues={{ email: '', password: '', price: '' }}
        validationSchema={schema}
        onSubmit={onSubmit}
      >
        <Form>
          <TextField name="email" label="Email" type="email" />
          <PasswordField name="password" label="Password" />
          <PriceField name="price" label="Price" />
          <SubmitButton>{sendLabel}</SubmitButton>
        </Form>
      </Formik>
    </IntlProvider>,
  );
  return userEvent.setup();
}

const field = (name: string) => screen.getByLabelText(name);

it('shows a message once the field is left, and takes it away when the value is right', async () => {
  const user = renderForm();
  expect(screen.queryByText(/^Error/)).toBeNull();

  await user.type(field('Email'), 'anna');
  expect(await screen.findByText('Error: Enter a valid email')).toBeOnTheScreen();

  await user.type(field('Email'), '@lindora.test');
  expect(screen.queryByText(/^Error/)).toBeNull();
});

it('names the field in its message and focuses the first invalid one after a refused submit', async () => {
  const onSubmit = jest.fn();
  const focus = jest.spyOn(TextInput.prototype ?? {}, 'focus').mockImplementation();
  const user = renderForm(onSubmit);
  await user.press(screen.getByRole('button', { name: 'Send' }));

  expect(await screen.findByText('Error: Email is required')).toBeOnTheScreen();
  expect(screen.getByText('Error: Password is required')).toBeOnTheScreen();
  expect(focus).toHaveBeenCalledTimes(1);
  expect(onSubmit).not.toHaveBeenCalled();
});

it('sends once while a submit runs, and keeps the typed text when it fails', async () => {
  let fail: (error: Error) => void = () => undefined;
  const onSubmit = jest.fn(() => new Promise<void>((_, reject) => (fail = reject)));
  const user = renderForm(onSubmit);
  await user.type(field('Email'), 'anna@lindora.test');
  await user.type(field('Password'), 'secret');
  const button = screen.getByRole('button', { name: 'Send' });
  await user.press(button);
  fireEvent(field('Price'), 'submitEditing');
  await act(async () => undefined);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(button).toBeBusy();

  await act(async () => fail(new Error('refused')));
  expect(button).not.toBeBusy();
  expect(field('Email')).toHaveDisplayValue('anna@lindora.test');
});

it('hides the password until it is asked for', async () => {
  const user = renderForm();
  expect(field('Password')).toHaveProp('secureTextEntry', true);
  await user.press(screen.getByRole('button', { name: 'Show password' }));
  expect(field('Password')).not.toHaveProp('secureTextEntry', true);
  expect(screen.getByRole('button', { name: 'Hide password' })).toBeOnTheScreen();
});

it.each([
  ['1234', '$1,234'],
  ['12.', '$12.'],
  ['12.5', '$12.5'],
  ['free', ''],
])('formats the amount "%s" while it is typed', async (typed, shown) => {
  renderForm();
  await act(async () => fireEvent.changeText(field('Price'), typed));
  expect(field('Price')).toHaveDisplayValue(shown);
});
