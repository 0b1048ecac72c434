import { act, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { logEvent } from '@/analytics/logEvent';
import { setUser } from '@/state/slices/auth';
import { store } from '@/state/store';
import { type Settings, SettingsContext, SettingsProvider } from './SettingsProvider';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn() }));

const Reader = () => <Text>{`User ${use(SettingsContext)?.[0].userId ?? 'unknown'}`}</Text>;

const show = (loadSettings: (tokens: object, userId?: string) => Promise<Settings>) =>
  render(
    <Provider store={store}>
      <SettingsProvider loadSettings={loadSettings}>
        <Reader />
      </SettingsProvider>
    </Provider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setUser({ id: '1' }));
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('draws the app once the settings are there, and says how long it took', async () => {
  show(async (_tokens, userId) => {
    await new Promise((resolve) => setTimeout(resolve, 1250));
    return { userId };
  });
  await wait(1249);
  expect(screen.toJSON()).toBeNull();
  await wait(1);
  expect(screen.getByText('User 1')).toBeVisible();
  expect(logEvent).toHaveBeenCalledWith('load_settings', { load_settings_elapsed_time: 1.25 });
});

test('draws the app with the defaults when the first load fails', async () => {
  show(() => Promise.reject(new Error('No connection')));
  await wait(0);
  expect(screen.getByText('User unknown')).toBeVisible();
});

test('a late answer for the last user doesn’t replace the settings of the next', async () => {
  show(async (_tokens, userId) => {
    await new Promise((resolve) => setTimeout(resolve, userId === '1' ? 900 : 100));
    return { userId };
  });
  act(() => void store.dispatch(setUser({ id: '2' })));
  await wait(100);
  expect(screen.getByText('User 2')).toBeVisible();
  await wait(1000);
  expect(screen.getByText('User 2')).toBeVisible();
});
