import { MockedProvider } from '@apollo/client/testing/react';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { GetAppStateDocument } from '@/graphql/generated/app';
import { device } from '@/platform/device/device';
import { store } from '@/state/store';
import { AppStateProvider } from './AppStateProvider';

jest.mock('@/analytics/logEvent', () => ({ setShouldLogSampledEvents: jest.fn() }));

const gigabyte = 1024 ** 3;

const show = (memory: number, answersAfter: number) => {
  jest.spyOn(device, 'totalMemory').mockReturnValue(memory);
  const answer = {
    request: { query: GetAppStateDocument, variables: () => true },
    result: { data: {} },
    delay: answersAfter,
  };
  render(
    <Provider store={store}>
      <MockedProvider mocks={[answer]}>
        <AppStateProvider>
          <Text>Home</Text>
        </AppStateProvider>
      </MockedProvider>
    </Provider>,
  );
};

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('strong phones draw the screens at once', () => {
  show(8 * gigabyte, 5000);
  expect(screen.getByText('Home')).toBeVisible();
});

test('weak phones wait for the answer, but never longer than a second', async () => {
  show(2 * gigabyte, 5000);
  await wait(999);
  expect(screen.queryByText('Home')).toBeNull();
  await wait(1);
  expect(screen.getByText('Home')).toBeVisible();
});
