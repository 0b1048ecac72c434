import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import { LdAnalyticsAuthShared as auth } from './LdAnalyticsAuthShared';

jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));
jest.mock('../braze', () => ({ logBrazeEvent: jest.fn() }));

test('all services hear that a person has signed in, and how', () => {
  auth.trackUserLoggedIn('google');
  for (const log of [logEvent, logBrazeEvent, logAppsflyerEvent]) {
    expect(log).toHaveBeenCalledWith('user_logged_in', { channel: 'google' });
  }
});

test.each([
  [
    'a refused log-in',
    () => auth.trackLoginUiEventClick('EmailLogin', 'Login', '/home', false),
    'login_ui_event',
    {
      screen_name: 'EmailLogin',
      element_name: 'Login',
      action_type: 'Click',
      origin_screen_route: '/home',
      succeeded: false,
    },
  ],
  [
    'the question for a code while logging in',
    () => auth.trackInlineChallengeUiEventShow('CodeInputThroughEmail', 'Resend', 'EMAIL', 'login', 'c1'),
    'inline_challenge_ui_event',
    { action_type: 'Show', multifactor_auth_type: 'EMAIL', challenge_context: 'login', challenge_id: 'c1' },
  ],
  [
    'a phone number to be verified, whose reason is a number',
    () => auth.trackPhoneVerificationUiEventShow('PhoneNumberInput', 'SendCode', 3),
    'phone_verification_ui_event',
    { context: '3', challenge_id: undefined },
  ],
  [
    'a new password',
    () => auth.trackResetPasswordEventClick('Submit', true),
    'reset_password_ui_event',
    { screen_name: 'ResetPasswordChangePassword', succeeded: true },
  ],
  [
    'a link to a new password that could not be sent',
    () => auth.trackResetPasswordEventClick('Send', false),
    'reset_password_ui_event',
    { screen_name: 'ResetPasswordThroughEmail', succeeded: false },
  ],
])('reports %s', (_, track, name, params) => {
  track();
  expect(logEvent).toHaveBeenLastCalledWith(name, expect.objectContaining(params));
});
