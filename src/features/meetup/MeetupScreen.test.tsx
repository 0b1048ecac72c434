import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { MEETUP_ITEM, MEETUP_SPOTS, MEETUP_STATUS, MEETUP_SUGGESTION } from '@/graphql/generated/meetup';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { MessagesRoute } from '@/navigation/routes/messages';
import { setAppState } from '@/platform/device/appStateSource.web';
import { resetPermissions, setPermission } from '@/platform/permissions/permissionService.web';
import { PositionError } from '@/platform/place/PositionError';
import { getCurrentPosition, promptToSwitchLocationOn } from '@/platform/place/position';
import { MeetupScreen } from './MeetupScreen';

jest.mock('@/platform/place/position', () => ({
  getCurrentPosition: jest.fn(),
  promptToSwitchLocationOn: jest.fn(),
}));
const promptToSwitchOn = jest.mocked(promptToSwitchLocationOn);

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const refetch = jest.fn();

async function open() {
  await openScreen(MeetupScreen, {
    route: MessagesRoute.SuggestMeetup,
    params: { itemId: '1001', buyerId: '7', refetch },
    user: { id: 7 },
  });
  const layout = { width: 390, height: 700, x: 0, y: 0 };
  fireEvent(screen.getByTestId('meetup-screen.pages'), 'layout', { nativeEvent: { layout } });
}

beforeEach(() => {
  jest.clearAllMocks();
  promptToSwitchOn.mockRejectedValue(new Error('Refused'));
  resetPermissions();
  server.answer(MEETUP_STATUS, { getMeetupStatus: { id: '3', status: 'OPEN', stateHash: 'none' } });
  server.answer(MEETUP_ITEM, { listing: { locationDetails: { latitude: '39.8', longitude: '-89.6' } } });
  server.answer(MEETUP_SPOTS, ({ latitude }) => ({
    meetupSpots:
      latitude === '39.8'
        ? [{ spotId: 'library', name: 'Lincoln Library', address: '326 S 7th St', distanceMiles: 1.26 }]
        : [],
  }));
});

test('a place near the item is suggested once it is chosen, also after the other side was faster', async () => {
  setPermission(LOCATION, 'denied');
  server.answer(MEETUP_SUGGESTION, () => refusal('MEETUP_CHANGED'));
  await open();
  const user = userEvent.setup();
  expect(await screen.findByText('Set your location')).toBeOnTheScreen();
  expect(getCurrentPosition).not.toHaveBeenCalled();

  await user.press(screen.getByRole('tab', { name: 'Near the item' }));
  const spot = await screen.findByText('1.3 mi 326 S 7th St');
  const send = screen.getByRole('button', { name: 'Send' });
  expect(send).toBeDisabled();
  await user.press(spot);
  // The other side has been faster.
  server.answer(MEETUP_STATUS, { getMeetupStatus: { id: '3', status: 'SUGGESTED', stateHash: '3-46' } });
  await user.press(send);
  await waitFor(() => expect(presentError).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).not.toBeBusy());
  expect(refetch).not.toHaveBeenCalled();

  server.answer(MEETUP_SUGGESTION, { suggestMeetupSpot: { status: 'SUGGESTED' } });
  await user.press(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(refetch).toHaveBeenCalledTimes(1));
  expect(server.sent('SuggestMeetup').at(-1)?.variables).toEqual({
    id: '3',
    spotId: 'library',
    status: 'SUGGESTED',
    stateHash: '3-46',
  });
  expect(screen.queryByText('Suggest a place to meet')).not.toBeOnTheScreen();
});

test('the phone is asked for its place only on a press, and may fail to find it', async () => {
  setPermission(LOCATION, 'denied');
  jest.mocked(getCurrentPosition).mockRejectedValueOnce(new Error('No signal'));
  jest.mocked(getCurrentPosition).mockResolvedValue({
    coords: { latitude: 41.5, longitude: -90, accuracy: 5 },
    timestamp: 0,
  });
  await open();
  const user = userEvent.setup();
  const turnOn = await screen.findByRole('button', { name: 'Turn on' });
  act(() => setPermission(LOCATION, 'granted'));
  await user.press(turnOn);
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('No meetup spots here')).toBeOnTheScreen();
});

test('Android’s question to switch the location on is asked once, though it takes people out of the app', async () => {
  setPermission(LOCATION, 'granted');
  jest.mocked(getCurrentPosition).mockRejectedValue(new PositionError(2, 'Location is switched off'));
  let refuse = (_: Error) => {};
  promptToSwitchOn.mockImplementation(
    () =>
      new Promise((_, reject) => {
        refuse = reject;
      }),
  );
  await open();
  const changeTo = (state: 'active' | 'background') => act(async () => setAppState(state));
  await waitFor(() => expect(promptToSwitchOn).toHaveBeenCalledTimes(1));
  await changeTo('background');
  await act(async () => refuse(new Error('Refused')));
  await changeTo('active');
  expect(promptToSwitchOn).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();

  // Whoever has then switched it on in the settings needs no press.
  jest.mocked(getCurrentPosition).mockResolvedValue({
    coords: { latitude: 41.5, longitude: -90, accuracy: 5 },
    timestamp: 0,
  });
  await changeTo('background');
  await changeTo('active');
  expect(await screen.findByText('No meetup spots here')).toBeOnTheScreen();
});
