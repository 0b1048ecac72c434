import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import {
  FATIGUE_LOGIC_DEFAULT_VALUES,
  ONE_MINUTE,
  selectPushNotificationFatigueState,
} from '@/state/slices/pushNotificationPermissions';
import {
  selectAblyState,
  selectHeartbeatInterval,
  setStatsigHeartbeatInterval,
} from '@/state/slices/realtime';
import { store } from '@/state/store';
import { FatigueLogicSettingsScreen } from './fatigue/FatigueLogicSettingsScreen';
import { HeartbeatSettingsScreen } from './heartbeat/HeartbeatSettingsScreen';

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

const type = (name: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(name), text));

test('pauses between two push prompts are kept once they make sense', async () => {
  await openScreen(FatigueLogicSettingsScreen);
  await type('Small Cooldown', '0.5');
  await type('Big Cooldown', '0.4');
  expect(screen.getByText(/equal to or greater than the small cooldown/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await type('Big Cooldown', '0.5');
  await type('Seen Limit', '2.7');
  await press('Save');
  expect(selectPushNotificationFatigueState(store.getState())).toMatchObject({
    smallCooldown: ONE_MINUTE / 2,
    bigCooldown: ONE_MINUTE / 2,
    seenLimit: 2,
  });
  expect(screen.getByText('Fatigue Logic updated')).toBeOnTheScreen();

  await type('Seen Limit', 'often');
  expect(screen.getByText(/Seen Limit must be a number/)).toBeOnTheScreen();
  await press('Restore defaults');
  expect(selectPushNotificationFatigueState(store.getState())).toMatchObject(FATIGUE_LOGIC_DEFAULT_VALUES);
  expect(screen.getByLabelText('Seen Limit')).toHaveProp('value', '2');
});

test("a developer's heartbeat goes before that of the service until they give it up", async () => {
  store.dispatch(setStatsigHeartbeatInterval(30_000));
  await openScreen(HeartbeatSettingsScreen);
  expect(screen.getByText('Heartbeat Interval: 30 seconds (Statsig)')).toBeOnTheScreen();
  await type('Seconds between two heartbeats', '1.234');
  await press('Update Heartbeat Interval');
  expect(screen.getByText('Heartbeat Interval: 1.2 seconds')).toBeOnTheScreen();
  expect(screen.getByText('Heartbeat Interval updated to 1.234 seconds')).toBeOnTheScreen();
  expect(selectHeartbeatInterval(store.getState())).toBe(1234);
  await press('Use Statsig default');
  expect(selectAblyState(store.getState())).toMatchObject({
    useLocalHeartbeat: false,
    localHeartbeatInterval: 0,
  });
  expect(selectHeartbeatInterval(store.getState())).toBe(30_000);
});
