import { act, screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server, signIn } from '@/domain/testing/openScreen';
import { ChangeLocationDocument } from '@/graphql/generated/account';
import { LocationSource } from '@/graphql/generated/schema';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { navigationRef } from '@/navigation/navigationRef';
import { AccountVerificationRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { selectTheme } from '@/state/slices/theme';
import { store } from '@/state/store';
import { AccountSettingScreen } from './AccountSettingScreen';

const { VerifyPhone } = AccountVerificationRoute;
const { UpdateName, VerifyEmail } = LDNavigableRoute;

const phoneNumber = '5551234567';

test.each([
  [
    'a confirmed number',
    { phoneNumber, isPhoneNumberVerified: true },
    '(555) 123-4567, Edit',
    'PhoneNumberChange',
  ],
  ['a number that nobody has confirmed', { phoneNumber }, 'Phone number, Add', 'PhoneNumberAdd'],
  ['no number', {}, 'Phone number, Add', 'PhoneNumberAdd'],
])('offers the right change to people with %s', async (_name, profile, row, context) => {
  await openScreen(AccountSettingScreen, { user: { profile }, leadsTo: [VerifyPhone] });
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name: row }));
  expect(await screen.findByText(new RegExp(`^VerifyPhone .*"${context}"`))).toBeOnTheScreen();
});

test('asks to verify an address until it is, and shows no row without a screen', async () => {
  const user = { profile: { name: 'Casey' }, account: { email: 'casey@example.com' } };
  await openScreen(AccountSettingScreen, { user, leadsTo: [VerifyEmail] });
  expect(await screen.findByRole('button', { name: 'casey@example.com, Verify' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Casey, Edit' })).toBeNull();
});

test('offers to try again when the account can’t be loaded', async () => {
  signIn();
  // An answer, as a lost connection is tried again for seconds before anybody hears of it.
  server.answer(GetAuthUserDocument, () => refusal(404));
  await openScreen(AccountSettingScreen, { leadsTo: [UpdateName] });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  server.answer(GetAuthUserDocument, { me: { id: 7, profile: { name: 'Casey' } } });
  await userEvent.setup().press(retry);
  expect(await screen.findByRole('button', { name: 'Casey, Edit' })).toBeOnTheScreen();
});

test('shows a new name at once', async () => {
  await openScreen(AccountSettingScreen, { user: { profile: { name: 'Casey' } }, leadsTo: [UpdateName] });
  await routerIsFree();
  await userEvent.setup().press(await screen.findByRole('button', { name: 'Casey, Edit' }));
  server.answer(GetAuthUserDocument, { me: { id: 7, profile: { name: 'Robin' } } });
  await act(async () => navigationRef.goBack());
  expect(await screen.findByRole('button', { name: 'Robin, Edit' })).toBeOnTheScreen();
});

test('keeps to the colors that were chosen, not to the phone’s', async () => {
  await openScreen(AccountSettingScreen, { user: { profile: { name: 'Casey' } } });
  const dark = await screen.findByRole('radio', { name: 'Dark' });
  expect(dark).not.toBeChecked();
  expect(screen.getByRole('radio', { name: 'Light' })).not.toBeChecked();
  await userEvent.setup().press(dark);
  expect(selectTheme(store.getState())).toEqual({ mode: 'dark', isSystemPreference: false });
});

test('moves the profile to the place that is picked, and shows it', async () => {
  const pick = jest.spyOn(LDCommonNavs, 'presentLocationPicker').mockReturnValue();
  const livesIn = (publicName: string) => ({ id: 7, profile: { location: { publicName } } });
  await openScreen(AccountSettingScreen, { user: livesIn('Springfield, IL') });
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
