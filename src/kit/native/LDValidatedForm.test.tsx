import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { LDValidatedForm } from './LDValidatedForm';
import { LDValidatedFormButton } from './LDValidatedFormButton';
import { LDValidatedFormInput } from './LDValidatedFormInput';
import { EmailValidator, RequiredValidator } from './validation/validators';

const validators = { name: [RequiredValidator], email: [RequiredValidator, EmailValidator] };
const onSave = jest.fn(async () => {});
const onNext = jest.fn();
const onDone = jest.fn();
let prefill: (email: string) => void;

function Form() {
  const [email, setEmail] = useState('');
  prefill = setEmail;
  return (
    <LDValidatedForm validators={validators}>
      <LDValidatedFormInput role="name" title="Name" returnKeyType="next" onSubmitEditing={onNext} />
      <LDValidatedFormInput
        role="email"
        title="Email"
        text={email}
        textChangeHandler={setEmail}
        error="Of the screen"
        returnKeyType="done"
        onSubmitEditing={onDone}
      />
      <LDValidatedFormButton title="Save" onClick={onSave} />
    </LDValidatedForm>
  );
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const save = () => screen.getByRole('button', { name: 'Save' });

beforeEach(() => {
  jest.clearAllMocks();
  render(
    <IntlProvider locale="en">
      <Form />
    </IntlProvider>,
  );
});

test('sends nothing until every field passes, and then once', async () => {
  type('Name', 'Ann');
  fireEvent.press(save());
  await waitFor(() => expect(save()).toBeDisabled());
  expect(screen.queryByText(/Of the screen/)).not.toBeOnTheScreen();
  expect(onSave).not.toHaveBeenCalled();

  type('Email', 'ann@lindora.test');
  expect(screen.getByText(/Of the screen/)).toBeOnTheScreen();
  await waitFor(() => expect(save()).toBeEnabled());
  let finish = () => {};
  onSave.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  fireEvent.press(save());
  fireEvent.press(save());
  await waitFor(() => expect(save()).toBeBusy());
  await act(async () => finish());
  expect(save()).toBeEnabled();
  expect(onSave).toHaveBeenCalledTimes(1);
});

test('the keyboard’s "done" checks all fields, "next" only leads on', async () => {
  const event = { nativeEvent: { text: '' } };
  fireEvent(screen.getByLabelText('Name'), 'submitEditing', event);
  expect(onNext).toHaveBeenCalledWith(event);
  await act(async () => fireEvent(screen.getByLabelText('Email'), 'submitEditing', event));
  expect(save()).toBeDisabled();
  expect(onDone).not.toHaveBeenCalled();

  type('Name', 'Ann');
  act(() => prefill('ann@lindora.test'));
  expect(screen.getByLabelText('Email')).toHaveProp('value', 'ann@lindora.test');
  await act(async () => fireEvent(screen.getByLabelText('Email'), 'submitEditing', event));
  expect(onDone).toHaveBeenCalledTimes(1);
});
