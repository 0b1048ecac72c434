import * as analytics from '@react-native-firebase/analytics';
import * as firebase from '@react-native-firebase/crashlytics';
import { init, startInactiveSpan } from '@sentry/react-native';
import { crashlytics } from './crashlytics';
import { firebaseUsage } from './firebaseUsage';
import { sentry } from './sentry';

jest.mock('@sentry/react-native', () => ({ init: jest.fn(), startInactiveSpan: jest.fn() }));
jest.mock('@react-native-firebase/crashlytics', () => {
  const reportCrash = jest.fn();
  jest.requireActual('react-native/Libraries/vendor/core/ErrorUtils').default.setGlobalHandler(reportCrash);
  return { getCrashlytics: jest.fn(), recordError: jest.fn(), reportCrash };
});
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: jest.fn(),
  getAppInstanceId: jest.fn(),
  logEvent: jest.fn(),
  setAnalyticsCollectionEnabled: jest.fn(async () => undefined),
}));

const [[options = undefined] = []] = jest.mocked(init).mock.calls;

test('Sentry gets no secrets, and whole stacks', () => {
  const frames = [{ function: 'pay', filename: 'app.js', lineno: 1 }];
  const sent = options?.beforeSend?.(
    {
      type: undefined,
      message: 'Refused https://x.test/?token=abc',
      extra: { card: { cardNumber: '1' } },
      exception: { values: [{ type: 'Error', value: '4242424242424242', stacktrace: { frames } }] },
    },
    {},
  );
  expect(sent).toMatchObject({
    message: 'Refused https://x.test/?token=[hidden]',
    extra: { card: { cardNumber: '[hidden]' } },
    exception: { values: [{ type: 'Error', value: '[hidden]', stacktrace: { frames } }] },
  });
  expect(
    options?.beforeBreadcrumb?.({
      category: 'xhr',
      data: { url: 'https://x.test/?code=1', status_code: 200 },
    }),
  ).toEqual({ category: 'xhr', data: { url: 'https://x.test/?code=[hidden]', status_code: 200 } });
});

test.each([
  [undefined, 1],
  ['error', 2],
] as const)('what is measured ends as %s with code %s', (status, code) => {
  const span = { setStatus: jest.fn(), end: jest.fn() };
  jest.mocked(startInactiveSpan).mockReturnValue(span as never);
  sentry.startSpan('graphql Feed')(status);
  expect(span.setStatus).toHaveBeenLastCalledWith({ code });
  expect(span.end).toHaveBeenCalled();
});

test.each([
  [new TypeError('No Bearer abc'), 'No Bearer [hidden]'],
  ['a text', 'a text'],
  [{ reason: 'gone', password: 'x' }, '{"reason":"gone","password":"[hidden]"}'],
  [undefined, 'undefined'],
])('Crashlytics gets an error for %p', (thrown, message) => {
  crashlytics.recordError(thrown, 'Label');
  expect(firebase.recordError).toHaveBeenLastCalledWith(undefined, expect.any(Error), 'Label');
  expect(jest.mocked(firebase.recordError).mock.lastCall?.[1].message).toBe(message);
});

test('what nobody has caught leaves the app without secrets', () => {
  ErrorUtils.getGlobalHandler()(new TypeError('No account for Bearer abc'), true);
  const { reportCrash } = jest.requireMock('@react-native-firebase/crashlytics');
  expect(reportCrash.mock.calls).toEqual([
    [expect.objectContaining({ name: 'TypeError', message: 'No account for Bearer [hidden]' }), true],
  ]);
});

test('Firebase counts from the first event on, which has only what it takes', async () => {
  const { setAnalyticsCollectionEnabled: collect, logEvent } = jest.mocked(analytics);
  await firebaseUsage.logEvent('a', { isOn: true, count: 1, none: undefined, refresh_token: 'x' });
  await firebaseUsage.logEvent('b');
  expect(collect.mock.calls).toEqual([[undefined, true]]);
  expect(logEvent.mock.calls).toEqual([
    [undefined, 'a', { isOn: 'true', count: 1, refresh_token: '[hidden]' }],
    [undefined, 'b', {}],
  ]);
});

test('an installation that Firebase doesn’t know has no id, rather than an empty one', async () => {
  jest.mocked(analytics.getAppInstanceId).mockResolvedValueOnce('id').mockResolvedValueOnce(null);
  await expect(firebaseUsage.getAppInstanceId()).resolves.toBe('id');
  await expect(firebaseUsage.getAppInstanceId()).rejects.toThrow('no id');
});
