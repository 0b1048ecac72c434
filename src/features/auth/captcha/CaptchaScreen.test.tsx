import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDLoadingContextProvider } from '@/kit/native/status/LDLoadingContextProvider';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { navigationRef } from '@/navigation/navigationRef';
import { Config } from '@/platform/bundle/buildConfig';
import type { WebViewProps } from '@/platform/other-apps/WebView';
import { back } from '@/platform/screen/back';
import { pressBack } from '@/platform/screen/back.web';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { store } from '@/state/store';
import { CaptchaScreen } from './CaptchaScreen';

let mockPage: WebViewProps;

jest.mock('@/platform/other-apps/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

const Stack = createStackNavigator();

back.addHandler(() => {
  navigationRef.goBack();
  return true;
});

let spinner: ReturnType<typeof useLoadingState>;

function Below() {
  spinner = useLoadingState();
  return <Text>Below</Text>;
}

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const params = { operationName: 'PostMessage', onSuccess: jest.fn(), onFailure: jest.fn() };

async function open(routeParams: object = params) {
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <SafeAreaProvider initialMetrics={metrics}>
          <LDLoadingContextProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Below" component={Below} />
                <Stack.Screen name="Captcha" component={CaptchaScreen} />
              </Stack.Navigator>
            </NavigationContainer>
          </LDLoadingContextProvider>
        </SafeAreaProvider>
      </IntlProvider>
    </Provider>,
  );
  act(() => spinner.startLoading('Saving'));
  act(() => navigationRef.navigate('Captcha', routeParams));
  await settle();
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const events = () =>
  recordedCalls('firebaseAnalytics')
    .map(({ details }) => details as { name: string; params: Record<string, unknown> })
    .filter(({ name }) => name === 'ld_captcha_ui_event')
    .map(({ params: { session_id, exit_type } }) => [session_id, exit_type]);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Callbacks among the parameters: the waiting request has no other way to hear of the outcome.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  clearRecordedCalls();
});

afterEach(() => {
  jest.useRealTimers();
});

test('hands over the token once, and gives back the spinner that covered it', async () => {
  await open({ ...params, challengeId: 'challenge' });
  expect(screen.queryByText('Saving')).toBeNull();
  act(() => {
    mockPage.onMessage?.('token');
    mockPage.onMessage?.('token');
  });
  await settle();
  expect(params.onSuccess.mock.calls).toEqual([[{ captchaToken: 'token', sessionId: 'challenge' }]]);
  expect(params.onFailure).not.toHaveBeenCalled();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Below');
  expect(screen.getByText('Saving')).toBeOnTheScreen();
  expect(events()).toEqual([
    ['challenge', undefined],
    ['challenge', undefined],
  ]);
});

test.each([
  ['its close button', () => fireEvent.press(screen.getByRole('button', { name: 'Close' })), 'software'],
  ['the back key', () => pressBack(), 'hardware'],
])('left by %s, it fails once', async (_, leave, exitType) => {
  await open();
  act(leave);
  await settle();
  expect(params.onFailure).toHaveBeenCalledTimes(1);
  expect(events()[1]).toEqual([expect.any(String), exitType]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Below');
});

test('offers to load a page again that failed', async () => {
  await open();
  act(() => mockPage.onError?.('Offline'));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByText('Sorry, something went wrong')).toBeNull();
});

test('with a key, phones show Google’s captcha, which hands over its token or says that it can’t be had', async () => {
  Object.assign(Config, { RECAPTCHA_SITE_KEY: 'site-key' });
  await open();
  const { html = '' } = mockPage.source;
  expect(html).toContain('data-sitekey="site-key"');

  const [, script = ''] = /<script>(.*?)<\/script>/s.exec(html) ?? [];
  const [, callback = ''] = /data-callback="(\w+)"/.exec(html) ?? [];
  const postMessage = (text: string) => act(() => mockPage.onMessage?.(text));
  const report = new Function('ReactNativeWebView', `${script}; return ${callback};`)({ postMessage });
  report();
  expect(screen.getByText('Sorry, something went wrong')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  report('token');
  expect(params.onSuccess).toHaveBeenCalledWith(expect.objectContaining({ captchaToken: 'token' }));
  await settle();
});

test('closes when nobody waits for it any more', async () => {
  await open({});
  expect(navigationRef.getCurrentRoute()?.name).toBe('Below');
});
