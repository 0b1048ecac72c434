import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { object, string } from 'yup';
import { ChangeEmailDialog } from './ChangeEmailDialog';
import { ChangeNameDialog } from './ChangeNameDialog';
import { ChangePhoneDialog } from './ChangePhoneDialog';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Surroundings = ({ children }: { children: ReactNode }) => (
  <IntlProvider locale="en">
    <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
  </IntlProvider>
);

const onSubmit = jest.fn();
const shared = { open: true, onClose: jest.fn(), onSubmit };
const button = (name: string) => screen.getByRole('button', { name });
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const submitByKey = (label: string) =>
  act(async () => void fireEvent(screen.getByLabelText(label), 'submitEditing'));

beforeEach(() => onSubmit.mockReset().mockResolvedValue({}));

const email = {
  ...shared,
  initialValues: { email: 'anna@lindora.test' },
  validationSchema: object({ email: string().email('Please enter valid email') }),
};

test('an address can be saved only while it differs, also by the return key', async () => {
  render(<ChangeEmailDialog {...email} variant="change" />, { wrapper: Surroundings });
  expect(button('Save')).toBeDisabled();
  await submitByKey('Email address');
  expect(onSubmit).not.toHaveBeenCalled();
  await type('Email address', 'anna@home.test');
  expect(button('Save')).toBeEnabled();
  await type('Email address', 'anna@lindora.test');
  expect(button('Save')).toBeDisabled();
});

test('an address is confirmed as it stands, unless it is none', async () => {
  const initialValues = { email: 'anna' };
  render(<ChangeEmailDialog {...email} initialValues={initialValues} variant="verify" />, {
    wrapper: Surroundings,
  });
  await userEvent.press(button('Send confirmation'));
  expect(await screen.findByText('Error: Please enter valid email')).toBeOnTheScreen();
  expect(onSubmit).not.toHaveBeenCalled();
  await type('Email address', 'anna@lindora.test');
  await userEvent.press(button('Send confirmation'));
  expect(onSubmit).toHaveBeenCalledWith({ email: 'anna@lindora.test' });
});

test.each([
  ['a refusal', async () => ({ error: { message: 'This name is taken' } }), 'Error: This name is taken'],
  [
    'a failure',
    () => Promise.reject(new Error('Offline')),
    'Error: Something went wrong. Please try again later.',
  ],
])('%s shows at the field until it is edited', async (_, answer, message) => {
  onSubmit.mockImplementation(answer);
  render(<ChangeNameDialog {...shared} initialValues={{ name: 'Anna' }} />, { wrapper: Surroundings });
  await type('Name', 'Ann');
  await userEvent.press(button('Save'));
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(button('Save')).toBeDisabled();
  await type('Name', 'Anne');
  expect(screen.queryByText(message)).toBeNull();
  expect(button('Save')).toBeEnabled();
});

test('a phone number is shown with its brackets, and sent without them', async () => {
  const initialValues = { phoneNumber: '2175550101' };
  render(<ChangePhoneDialog {...shared} initialValues={initialValues} />, { wrapper: Surroundings });
  expect(screen.getByLabelText('Phone number')).toHaveDisplayValue('(217) 555-0101');
  await type('Phone number', '(217) 555');
  expect(button('Save')).toBeDisabled();
  await type('Phone number', '+1 217 555 0102');
  await userEvent.press(button('Save'));
  expect(onSubmit).toHaveBeenCalledWith({ phoneNumber: '2175550102' }, expect.anything());
});
