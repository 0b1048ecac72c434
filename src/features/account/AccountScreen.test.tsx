import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { ChangeLocationDocument } from '@/graphql/generated/account';
import { LocationSource } from '@/graphql/generated/schema';
import { GetAuthUserDocument, LogoutDocument } from '@/graphql/generated/session';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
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

test('moves the profile to the place that is picked, and shows it', async () => {
  const pick = jest.spyOn(LDCommonNavs, 'presentLocationPicker').mockReturnValue();
  const livesIn = (publicName: string) => ({ id: 7, profile: { location: { publicName } } });
  await openScreen(AccountScreen, { user: livesIn('Springfield, IL') });
  await userEvent.setup().press(await screen.findByRole('button', { name: /Springfield, IL/ }));

  server.answer(ChangeLocationDocument, { changeLocation: true });
  server.answer(GetAuthUserDocument, { me: livesIn('Boise, ID') });
  const position = { lat: 43.6, lon: -116.2, city: 'Boise', state: 'ID', didUseGPS: true };
  expect(pick.mock.lastCall?.[0]).toMatchObject({ resultCallback: expect.any(Function) });
  await act(async () => Object(pick.mock.lastCall?.[0]).resultCallback(position));
  expect(await screen.findByText('Boise, ID')).toBeOnTheScreen();
  expect(server.sent('ChangeLocation')).toMatchObject([
    { variables: { latitude: 43.6, longitude: -116.2, source: LocationSource.LatLong } },
  ]);
});
