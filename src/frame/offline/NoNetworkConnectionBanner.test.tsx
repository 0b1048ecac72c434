import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { logEvent } from '@/analytics/logEvent';
import { network } from '@/platform/network/network';
import { addNetworkRequest, type RequestStatus } from '@/state/slices/network';
import { store } from '@/state/store';
import { NoNetworkConnectionBanner } from './NoNetworkConnectionBanner';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn() }));
jest.useFakeTimers();

const insets = { top: 24, right: 0, bottom: 0, left: 0 };

const requests = (...statuses: RequestStatus[]) =>
  act(() => statuses.forEach((status) => void store.dispatch(addNetworkRequest({ status }))));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('follows the connection, and leaves some time after it has come back', () => {
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
          <NoNetworkConnectionBanner />
        </SafeAreaProvider>
      </IntlProvider>
    </Provider>,
  );
  requests('success', 'graphql-error');
  expect(screen.queryByTestId('NoNetworkConnectionBanner')).toBeNull();
  expect(logEvent).not.toHaveBeenCalled();

  requests('network-error');
  expect(screen.getByText('Network Connection Issues')).toBeOnTheScreen();
  requests('network-error', 'network-error', 'network-error', 'network-error');
  expect(screen.getByText('No Internet Connection')).toBeOnTheScreen();
  requests('success');
  expect(screen.getByText('Internet Connection Recovering')).toBeOnTheScreen();
  expect(logEvent).toHaveBeenLastCalledWith(
    'ld_network_banner',
    expect.objectContaining({ shown: true, network_status: 'recovering' }),
  );
  wait(6000);
  wait(500);
  expect(screen.queryByTestId('NoNetworkConnectionBanner')).toBeNull();

  act(() => network.pretendOffline(true));
  expect(screen.getByText('No Internet Connection')).toBeOnTheScreen();
  act(() => network.pretendOffline(false));
});
