import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Formik, type FormikConfig } from 'formik';
import { IntlProvider } from 'react-intl';
import { Dimensions, StyleSheet, TextInput, View } from 'react-native';
import { object, string } from 'yup';
import { layOutAt } from '@/kit/testing/layOutAt';
import { Radio } from './Choice';
import { RadioGroupField, SelectField, SwitchField } from './ChoiceFields';
import { Form } from './Form';
import { Input } from './Input';
import { PasswordField } from './PasswordField';
import { PriceField } from './PriceField';
import { refuseFields } from './refuseFields';
import { SubmitButton } from './SubmitButton';
import { TextField } from './TextField';

const schema = object({
  email: string().required('This field is required').email('Enter a valid email'),
  password: string().required('This field is required'),
});

const sendLabel = 'Send';

const initialValues = { email: '', password: '', price: '' };
type Submit = FormikConfig<typeof initialValues>['onSubmit'];

function renderForm(onSubmit: Submit = jest.fn()) {
  render(
    <IntlProvider locale="en">
      <Formik initialValues={initialValues} validationSchema={schema} onSubmit={onSubmit}>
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
  // Before anything is drawn anew: quick fingers are faster than slow phones.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
    fireEvent(field('Price'), 'submitEditing');
  });
  fireEvent(field('Price'), 'submitEditing');
  await act(async () => undefined);
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(button).toBeBusy();

  await act(async () => fail(new Error('refused')));
  expect(button).not.toBeBusy();
  expect(field('Email')).toHaveDisplayValue('anna@lindora.test');
});

it.each([
  ['shows a refusal at its field', '', 1],
  ['keeps quiet about a text that was corrected before the answer came', '.org', 0],
])('%s', async (_, correction, shown) => {
  let answer = () => {};
  const user = renderForm(async (values, form) => {
    await new Promise<void>((resolve) => (answer = resolve));
    refuseFields(form, values, { email: 'Nobody has this email' });
  });
  await user.type(field('Email'), 'anna@lindora');
  await user.type(field('Password'), 'secret');
  await user.press(screen.getByRole('button', { name: 'Send' }));
  if (correction) await user.type(field('Email'), correction);
  await act(async () => answer());
  expect(screen.queryAllByText('Error: Nobody has this email')).toHaveLength(shown);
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

it('says what is wrong with a field to whoever returns to it', async () => {
  const user = renderForm();
  await user.type(field('Email'), 'anna');
  await screen.findByText('Error: Enter a valid email');
  expect(field('Email')).toHaveProp('accessibilityHint', 'Error: Enter a valid email');
});

describe('a choice', () => {
  const periods = [
    { value: 'week', label: 'This week' },
    { value: 'month', label: 'This month' },
  ];

  const renderChoices = () =>
    render(
      <IntlProvider locale="en">
        <Formik
          initialValues={{ place: '', period: 'week' }}
          validationSchema={object({ place: string().required('This field is required') })}
          onSubmit={jest.fn()}
        >
          <Form>
            <RadioGroupField name="place" label="Where" validateOnBlur>
              <Radio value="near" aria-label="Near me" />
              <Radio value="all" aria-label="Everywhere" />
            </RadioGroupField>
            <SelectField name="period" label="When" options={periods} />
          </Form>
        </Formik>
      </IntlProvider>,
    );

  it('is missed once its group is left, not on the way from one radio to the next', async () => {
    renderChoices();
    const group = screen.getByLabelText('Where');
    fireEvent(group, 'blur');
    fireEvent(group, 'focus');
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(screen.queryByText('Error: Where is required')).toBeNull();
    fireEvent(group, 'blur');
    expect(await screen.findByText('Error: Where is required')).toBeOnTheScreen();

    await userEvent.press(screen.getByRole('radio', { name: 'Everywhere' }));
    expect(screen.getByRole('radio', { name: 'Everywhere' })).toBeChecked();
    expect(screen.queryByText('Error: Where is required')).toBeNull();
  });

  it('is made from a list that opens at a press', async () => {
    layOutAt(0, 0, 300, 48);
    renderChoices();
    await userEvent.press(screen.getByRole('button', { name: 'When, This week' }));
    await userEvent.press(screen.getByRole('menuitem', { name: 'This month' }));
    expect(screen.getByRole('button', { name: 'When, This month' })).toBeOnTheScreen();
    expect(screen.queryByRole('menuitem')).toBeNull();
  });
});

it('shows as many lines of a long text in large letters as in small ones', () => {
  const window = Dimensions.get('window');
  const label = 'Message';
  render(<Input aria-label={label} multiline rowsMax={3} />);
  const { maxHeight } = StyleSheet.flatten(field(label).props.style);
  act(() => Dimensions.set({ window: { ...window, fontScale: 2 * window.fontScale } }));
  expect(field(label)).toHaveStyle({ maxHeight: 2 * maxHeight });
  act(() => Dimensions.set({ window }));
});

it('has a bar over the keyboard that no other field has', () => {
  const bar = (id: string) => <View nativeID={id} testID="bar" />;
  const labels = ['Number', 'Code'];
  render(
    <View>
      {labels.map((label) => (
        <Input key={label} aria-label={label} keyboardBar={bar} />
      ))}
    </View>,
  );
  const bars = screen.getAllByTestId('bar').map(({ props }) => props.nativeID);
  expect(new Set(bars).size).toBe(2);
  expect(labels.map((label) => field(label).props.inputAccessoryViewID)).toEqual(bars);
});

it('explains a switch beside it', async () => {
  const user = userEvent.setup();
  render(
    <IntlProvider locale="en">
      <Formik initialValues={{ pickup: false }} onSubmit={jest.fn()}>
        <SwitchField name="pickup" label="Pickup only" tooltip="Buyers come to you" />
      </Formik>
    </IntlProvider>,
  );
  await user.press(screen.getByRole('button'));
  expect(screen.getByText('Buyers come to you', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Pickup only' })).not.toBeChecked();
});
