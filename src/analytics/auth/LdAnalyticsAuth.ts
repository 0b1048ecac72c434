import { crashReporter } from '@/platform/services/crashReporter';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import {
  GTAG_EVENT_LOGIN,
  GTAG_EVENT_SIGN_UP,
  LD_CAPTCHA_UI_EVENT,
  LD_EVENT_PARAM_EMAIL,
  LD_EXCEPTION_ERROR,
  LD_JWT_REFRESH_FAILED_UI_EVENT,
} from '../eventNames';
import { logEvent } from '../logEvent';
import { AnalyticsElementType, buildClickEventParams, buildScreenViewEventParams } from '../uiEvent';

type Captcha = {
  session_id: string;
  device_id: string;
  operation_name?: string;
  operating_system: string;
};

/** What is there of the session; never the tokens themselves. */
type HeldSession = {
  authenticated: boolean;
  auth_token: boolean;
  refresh_token: boolean;
  user: boolean;
  source: string;
};

const setUserId = (userId?: string | number | null): void => {
  firebaseAnalytics.setUserId(userId ? String(userId) : null).catch(() => undefined);
};

export const LdAnalyticsAuth = {
  setUserId,

  trackLoginWithEmail: (): void => {
    crashReporter.log('System: Login With Email Successful');
    logEvent(GTAG_EVENT_LOGIN, { method: LD_EVENT_PARAM_EMAIL });
  },

  trackSignUpWithEmail: (): void => {
    crashReporter.log('System: SignUp With Email Successful');
    logEvent(GTAG_EVENT_SIGN_UP, { method: LD_EVENT_PARAM_EMAIL });
  },

  trackLogout: (): void => {
    crashReporter.log('System: Logout Successful');
    setUserId();
  },

  trackShowJwtRefreshFailed: (): void => {
    crashReporter.log('System: Refresh JWT Token failed. Unauthorized.');
    logEvent(
      LD_JWT_REFRESH_FAILED_UI_EVENT,
      buildScreenViewEventParams('JwtTokenRefreshFailed', '/jwt-token-refresh-failed'),
    );
  },

  trackClickJwtRefreshFailedLogout: (): void => {
    crashReporter.log('System: Refresh JWT Token failed. Logging Out.');
    logEvent(
      LD_JWT_REFRESH_FAILED_UI_EVENT,
      buildClickEventParams('JWTTokenRefreshFailed', 'Logout', AnalyticsElementType.Button),
    );
  },

  /** The three events of a captcha differ by the time that they hold, in milliseconds since it opened. */
  trackShowCaptcha: (captcha: Captcha): void => logEvent(LD_CAPTCHA_UI_EVENT, captcha),
  trackSolvedCaptcha: (captcha: Captcha & { time_to_complete: number }): void =>
    logEvent(LD_CAPTCHA_UI_EVENT, captcha),
  trackExitedCaptcha: (
    captcha: Captcha & { time_before_exit: number; exit_type: 'hardware' | 'software' },
  ): void => logEvent(LD_CAPTCHA_UI_EVENT, captcha),

  trackAccountRefetchFailure: (session: HeldSession): void => logEvent(LD_EXCEPTION_ERROR, session),
};
