import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { PushPermissions } from '@/domain/testing/PushPermissions';
import { linking } from '@/platform/other-apps/linking';
import { type PermissionStatus, permissionService } from '@/platform/permissions/permissionService';
import { setFatigueLogicValues } from '@/state/slices/pushNotificationPermissions';
import { store } from '@/state/store';
import { PushPermissionRunnerKeys } from './pushPromptOccasions';
import { COMMUNITY_POST_PROMPT_TEXT, SAVED_ITEM_PROMPT_TEXT } from './pushPrompts.messages';
import { usePushPromptWithCustomRunner } from './usePushPromptWithCustomRunner';

const { CommunityPost, FirstSavedItem } = PushPermissionRunnerKeys;

const check = jest.spyOn(permissionService, 'checkNotifications');
const openSettings = jest.spyOn(linking, 'openNotificationSettings');

const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));

async function start(status: PermissionStatus) {
  check.mockResolvedValue(status);
  const { result } = renderHook(() => usePushPromptWithCustomRunner({ shouldCheckCooldown: true }), {
    wrapper: PushPermissions,
  });
  await wait();
  return async (...occasion: Parameters<typeof result.current.showPromptIfPossible>) => {
    const answer = result.current.showPromptIfPossible(...occasion);
    await wait();
    return answer;
  };
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}

let day = Date.now();

beforeEach(() => {
  // Long after whatever the last test has shown.
  day += 86_400_000;
  jest.useFakeTimers({ now: day });
  jest.clearAllMocks();
  localStorage.clear();
  openSettings.mockResolvedValue();
  store.dispatch(setFatigueLogicValues({ seenLimit: 1, smallCooldown: 60_000, bigCooldown: 600_000 }));
});
afterEach(() => jest.useRealTimers());

test('asks once on an occasion, and leaves people in peace between two', async () => {
  const show = await start('denied');
  const saved = { runnerKey: FirstSavedItem, dialogText: SAVED_ITEM_PROMPT_TEXT };
  const posted = { runnerKey: CommunityPost, dialogText: COMMUNITY_POST_PROMPT_TEXT, cancelable: true };
  expect(await show(saved)).toBe(true);
  await press('Continue');
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Allow push notifications on your saved items')).not.toBeOnTheScreen();

  expect(await show(posted)).toBe(false);
  await wait(600_000);
  expect(await show(saved)).toBe(false);
  expect(await show(posted)).toBe(true);
  await press('Not now');
  expect(screen.queryByText('Stay updated!')).not.toBeOnTheScreen();
  expect(openSettings).toHaveBeenCalledTimes(1);
});

test('a no of the server or an experiment leaves the occasion for later', async () => {
  const show = await start('blocked');
  const runnerKey = FirstSavedItem;
  expect(await show({ runnerKey, checkNetworkCall: () => Promise.reject(new Error('Offline')) })).toBe(false);
  expect(await show({ runnerKey, checkAndLogExperiment: () => false })).toBe(false);
  expect(await show({ runnerKey })).toBe(true);
});

test.each(['granted', 'limited', 'unavailable'] as const)(
  'asks nobody whose notifications are %s',
  async (status) => {
    const show = await start(status);
    expect(await show({ runnerKey: FirstSavedItem })).toBe(false);
  },
);
