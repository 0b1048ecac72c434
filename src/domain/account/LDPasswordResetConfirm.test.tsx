import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { RESET_PASSWORD_CONFIRM_MUTATION } from '@/graphql/generated/passwords';
import { LDPasswordResetConfirm } from './LDPasswordResetConfirm';

const onSuccess = jest.fn();
const Form = () => <LDPasswordResetConfirm confirmationToken="t0ken" onSuccess={onSuccess} />;
const submit = () => userEvent.press(screen.getByRole('button', { name: 'Change password' }));

test('sends a new password once it has been typed twice, and says why it was refused', async () => {
  let isOpen = false;
  server.answer(RESET_PASSWORD_CONFIRM_MUTATION, () =>
    isOpen
      ? { resetPasswordConfirm: true }
      : refusal(400, 'Refused', { originalError: { error: { description: 'This link is too old' } } }),
  );
  await openScreen(Form);
  await userEvent.type(screen.getByLabelText('New password'), 'Secret-123');
  await userEvent.type(screen.getByLabelText('Confirm new password'), 'secret-123');
  await submit();
  expect(await screen.findByText('The passwords don’t match')).toBeOnTheScreen();
  expect(server.sent('ResetPasswordConfirm')).toHaveLength(0);

  await userEvent.clear(screen.getByLabelText('Confirm new password'));
  await userEvent.type(screen.getByLabelText('Confirm new password'), 'Secret-123');
  await submit();
  await waitFor(() => expect(server.sent('ResetPasswordConfirm')).toHaveLength(1));
  expect(await screen.findByText('This link is too old')).toBeOnTheScreen();
  expect(onSuccess).not.toHaveBeenCalled();

  isOpen = true;
  await submit();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(server.sent('ResetPasswordConfirm')[1]?.variables).toEqual({
    password: 'Secret-123',
    confirmationToken: 't0ken',
  });
});
