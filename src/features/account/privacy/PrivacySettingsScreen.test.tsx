import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { login } from '@/state/slices/auth';
import { store } from '@/state/store';
import { PrivacySettingsScreen } from './PrivacySettingsScreen';

const route = AccountSettingsRoute.PrivacySettings;
const { AdPrivacyPreferencesScreen } = LDNavigableRoute;

test('leads to the advertising preferences, and only to screens that exist', async () => {
  await openScreen(PrivacySettingsScreen, { route, user: {}, leadsTo: [AdPrivacyPreferencesScreen] });
  expect(screen.queryByRole('button', { name: /^Account deactivation/ })).not.toBeOnTheScreen();
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Advertising, Edit' }));
  expect(await screen.findByText(/^\/auth\/ad-privacy/)).toBeOnTheScreen();
});

test('leads to the end of the account', async () => {
  const { AccountDeactivationDeletionStack } = AccountSettingsRoute;
  await openScreen(PrivacySettingsScreen, { route, user: {}, leadsTo: [AccountDeactivationDeletionStack] });
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name: /^Account deactivation/ }));
  expect(await screen.findByText(/^AccountDeactivationDeletionStack/)).toBeOnTheScreen();
});

test('offers another try when the account does not load', async () => {
  store.dispatch(login({ jwtToken: '.e30.', refreshToken: 'refresh', djangoToken: 'django' }));
  server.answer(GetAuthUserDocument, { me: null });
  await openScreen(PrivacySettingsScreen, { route });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByRole('button', { name: /^Advertising/ })).not.toBeOnTheScreen();

  server.answer(GetAuthUserDocument, { me: { id: 7 } });
  await userEvent.setup().press(retry);
  expect(await screen.findByRole('button', { name: 'Advertising, Edit' })).toBeOnTheScreen();
});
