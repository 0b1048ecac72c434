import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { network } from '@/platform/network/network';
import { browserTab } from '@/platform/other-apps/browserTab';
import { announce } from '@/platform/screen/announce';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorState } from './ErrorState';
import { ForbiddenRequestScreen } from './ForbiddenRequestScreen';

jest.mock('@/platform/screen/announce', () => ({ announce: jest.fn() }));

const show = (element: ReactNode) => render(<IntlProvider locale="en">{element}</IntlProvider>);

const lostConnection = Object.assign(new Error('Network request failed'), {
  errorType: 'connection',
  retries: { attempt: 3, remaining: 0 },
});

/** What was told of events with this name. */
const paramsOf = (event: string) =>
  recordedCalls('firebaseAnalytics')
    .map(({ details }) => details as { name: string; params: object })
    .filter(({ name }) => name === event)
    .map(({ params }) => params);

let isBroken: boolean;

function Fragile() {
  if (isBroken) throw Object.freeze(new Error('Broken'));
  return <Text>Whole</Text>;
}

beforeEach(clearRecordedCalls);

describe('the error view', () => {
  test('says what happened, also aloud, and offers to try again', () => {
    const onPress = jest.fn();
    show(<ErrorState actions={[{ onPress }, { label: 'Log out' }, { label: 'Third' }]} />);
    expect(screen.getByRole('heading', { name: 'Sorry, something went wrong' })).toBeOnTheScreen();
    expect(announce).toHaveBeenLastCalledWith(
      expect.stringContaining('Sorry, something went wrong We'),
      'polite',
    );
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(onPress).toHaveBeenCalledWith();
    expect(screen.getAllByRole('button')).toHaveLength(2);
  });

  test('tells two buttons of one name apart', () => {
    const consoleError = jest.spyOn(console, 'error');
    show(<ErrorState actions={[{ testId: undefined }, { variant: undefined }]} />);
    expect(screen.getAllByRole('button', { name: 'Try again' })).toHaveLength(2);
    expect(screen.getByTestId('EmptyStateActionButton0')).toBeOnTheScreen();
    expect(screen.getByTestId('EmptyStateActionButton1')).toBeOnTheScreen();
    expect(consoleError).not.toHaveBeenCalled();
  });

  test('tells a lost connection from other failures, unless the screen knows better', () => {
    const props = { error: lostConnection, title: 'No offers', actions: [{ label: 'Reload' }] };
    const { rerender } = show(<ErrorState variant="exception" {...props} />);
    expect(screen.getByText('Network connection lost')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Reload' })).toBeOnTheScreen();
    expect(paramsOf('ld_network_error_shown')).toMatchObject([
      { attempt_number: 3, error_type: 'network-error' },
    ]);
    rerender(
      <IntlProvider locale="en">
        <ErrorState disableNetworkCheck {...props} />
      </IntlProvider>,
    );
    expect(screen.getByText('No offers')).toBeOnTheScreen();
  });

  test.each([
    ['is gone', 404, ['Close']],
    ['is somebody else’s', 403, ['Close']],
    ['fails to load', 500, ['Try again', 'Close']],
  ])('offers what helps where a link leads to something that %s', (_, code, names) => {
    const error = { graphQLErrors: [{ message: 'No', extensions: { code } }] };
    show(<ErrorState mayBeGone error={error} actions={[{ isRetry: true }, { label: 'Close' }]} />);
    expect(names.map((name) => screen.getByRole('button', { name }))).toEqual(screen.getAllByRole('button'));
    expect(screen.queryByText('We can’t find this') === null).toBe(names.length > 1);
  });

  test('tries again by itself once a lost connection is back, and shows that it does', async () => {
    const onPress = jest.fn(() => new Promise(() => undefined));
    const logOut = jest.fn();
    show(<ErrorState error={lostConnection} actions={[{ onPress, isRetry: true }, { onPress: logOut }]} />);
    act(() => network.pretendOffline(true));
    expect(onPress).not.toHaveBeenCalled();
    act(() => network.pretendOffline(false));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(logOut).not.toHaveBeenCalled();
    expect(screen.getByTestId('EmptyStateActionButton0')).toBeBusy();
  });

  test('reports an error once, however often it is drawn', () => {
    const error = new Error('Broken');
    const { rerender } = show(<ErrorState error={error} />);
    rerender(
      <IntlProvider locale="en">
        <ErrorState error={error} actions={[{ loading: true }]} />
      </IntlProvider>,
    );
    const reports = recordedCalls('errorReporting').filter(
      ({ operation }) => operation === 'captureException',
    );
    expect(reports).toHaveLength(1);
  });
});

describe('the error boundary', () => {
  test('keeps a broken component to itself until it can be drawn again', () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    isBroken = true;
    const calls: string[] = [];
    show(
      <ErrorBoundary onError={() => calls.push('error')} onReset={() => calls.push('reset')}>
        <Fragile />
      </ErrorBoundary>,
    );
    const tryAgain = () => fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    tryAgain();
    isBroken = false;
    tryAgain();
    expect(screen.getByText('Whole')).toBeOnTheScreen();
    expect(calls).toEqual(['error', 'reset', 'error', 'reset']);
  });
});

describe('the notice of a blocked request', () => {
  const open = jest.spyOn(browserTab, 'open').mockResolvedValue(undefined);

  test('offers what the server names, once the screen has been seen', async () => {
    jest.useFakeTimers();
    const address = 'https://lindora.test/help';
    show(
      <ForbiddenRequestScreen
        title=""
        description="Not in your country."
        actions={[{ label: 'Help', actionPath: address }, { label: 'Nowhere' }]}
      />,
    );
    expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
    expect(paramsOf('blocked_request')).toMatchObject([
      { error_type: 'BLOCK_REQ', description: 'Not in your country.' },
    ]);
    const help = screen.getByRole('button');
    fireEvent.press(help);
    expect(open).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(2000));
    await act(async () => fireEvent.press(help));
    expect(open).toHaveBeenCalledWith(address, expect.anything());
    jest.useRealTimers();
  });
});
