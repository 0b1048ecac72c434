import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { GetAuthUserDocument, LogoutDocument } from '@/graphql/generated/session';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { AccountScreen } from './AccountScreen';

test('logs out also while the record of the user is on its way', async () => {
  signIn();
  server.answer(GetAuthUserDocument, () => new Promise(() => undefined));
  server.answer(LogoutDocument, { logout: true });
  await openScreen(AccountScreen);
  await userEvent.setup().press(screen.getByRole('button', { name: 'Log out' }));
  await waitFor(() => expect(selectHasAuthTokens(store.getState())).toBe(false));
  expect(server.sent('Logout')).toHaveLength(1);
});
