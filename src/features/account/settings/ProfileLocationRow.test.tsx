import { act, screen, userEvent } from '@testing-library/react-native';
import * as remoteConfig from '@/config/remoteConfig';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { openScreen, server } from '@/domain/testing/openScreen';
import { VerifyLocationDocument } from '@/graphql/generated/account';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { ProfileLocationRow } from './ProfileLocationRow';

const place = { name: 'Boise', publicName: 'Boise, ID', verified: false };

const Row = () => (useCurrentUser().user ? <ProfileLocationRow label={place.publicName} /> : null);

const openRow = () => openScreen(Row, { user: { profile: { location: place } } });
const press = async (name: string) =>
  userEvent.setup().press(await screen.findByRole('button', { name: `Boise, ID, ${name}` }));
const highlight = () => screen.queryByTestId('settings-screen.locationAnimatedView');

beforeEach(() => {
  const { DEFAULT_REMOTE_CONFIG: config } = remoteConfig;
  jest
    .spyOn(remoteConfig, 'useRemoteConfig')
    .mockReturnValue({ ...config, featureFlags: { ...config.featureFlags, verifyUserLocation: true } });
});

test('points out once that the place can be verified', async () => {
  await openRow();
  expect(highlight()).toBeOnTheScreen();
  screen.unmount();
  await openRow();
  expect(await screen.findByText('Verify')).toBeOnTheScreen();
  expect(highlight()).not.toBeOnTheScreen();
});

test('goes on asking after a refusal, and changes the place once it is verified', async () => {
  const pick = jest.spyOn(LDCommonNavs, 'presentLocationPicker').mockReturnValue();
  await openRow();
  server.answer(VerifyLocationDocument, { verifyLocation: { success: false } });
  await press('Verify');
  expect(await screen.findByText('Error verifying profile location')).toBeOnTheScreen();

  server.answer(VerifyLocationDocument, { verifyLocation: { success: true } });
  await press('Verify');
  expect(await screen.findByText('Profile location verified')).toBeOnTheScreen();
  expect(pick).not.toHaveBeenCalled();
  await act(() => press('Edit'));
  expect(pick).toHaveBeenCalledTimes(1);
});
