import { AccountEventName } from '../account/accountNames';
import { type EventParams, logEvent } from '../logEvent';
import { logFunnelEvent } from '../logFunnelEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import { type AuthChannel, AuthScreen, AuthScreenElement } from './authNames';

const { Click, Show } = AnalyticsActionType;
const { Button, Dialogue } = AnalyticsElementType;

export const buildAuthEventParams = (channel: AuthChannel) => ({ channel });

const log = (
  eventName: AccountEventName,
  actionType: AnalyticsActionType,
  screen: AuthScreen,
  element: AuthScreenElement,
  params?: EventParams,
) => logEvent(eventName, { ...buildUIEventParams(screen, element, Button, actionType), ...params });

const login =
  (actionType: AnalyticsActionType) =>
  (screen: AuthScreen, element: AuthScreenElement, originScreenRoute?: string, succeeded?: boolean): void =>
    log(AccountEventName.Login, actionType, screen, element, {
      origin_screen_route: originScreenRoute,
      succeeded,
    });

const inlineChallenge =
  (actionType: AnalyticsActionType) =>
  (
    screen: AuthScreen,
    element: AuthScreenElement,
    multifactorAuthType?: string,
    challengeContext?: string,
    challengeId?: string,
  ): void =>
    log(AccountEventName.InlineChallenge, actionType, screen, element, {
      multifactor_auth_type: multifactorAuthType,
      challenge_context: challengeContext,
      challenge_id: challengeId,
    });

const forceEmailVerification =
  (actionType: AnalyticsActionType) =>
  (screen: AuthScreen, element: AuthScreenElement, challengeContext?: string, challengeId?: string): void =>
    log(AccountEventName.ForceEmailVerification, actionType, screen, element, {
      challenge_context: challengeContext,
      challenge_id: challengeId,
    });

const phoneVerification =
  (actionType: AnalyticsActionType) =>
  (
    screen: AuthScreen,
    element: AuthScreenElement,
    context?: string | number | null,
    challengeId?: string,
  ): void =>
    log(AccountEventName.PhoneVerification, actionType, screen, element, {
      context: context?.toString(),
      challenge_id: challengeId,
    });

const oneTimeCode =
  (actionType: AnalyticsActionType) =>
  (screen: AuthScreen, element: AuthScreenElement, context?: string, succeeded?: boolean): void =>
    log(AccountEventName.PhoneVerification, actionType, screen, element, { context, succeeded });

const emailVerification =
  (actionType: AnalyticsActionType) =>
  (screen: AuthScreen, element: AuthScreenElement): void =>
    log(AccountEventName.EmailVerification, actionType, screen, element);

const resetPassword =
  (actionType: AnalyticsActionType) =>
  (element: AuthScreenElement, succeeded?: boolean): void => {
    const screen =
      element === AuthScreenElement.Submit
        ? AuthScreen.ResetPasswordChangePassword
        : AuthScreen.ResetPasswordThroughEmail;
    log(AccountEventName.ResetPassword, actionType, screen, element, { succeeded });
  };

/** What the screens that sign people in, sign them up and check who they are report. */
export const LdAnalyticsAuthShared = {
  trackUserLoggedIn: (channel: AuthChannel): void =>
    logFunnelEvent(AccountEventName.UserLoggedIn, buildAuthEventParams(channel)),
  trackUserRegistered: (channel: AuthChannel): void =>
    logFunnelEvent(AccountEventName.UserRegistered, buildAuthEventParams(channel)),

  trackLoginUiEventShow: login(Show),
  trackLoginUiEventClick: login(Click),
  trackAccountCreationUiEventClick: (screen: AuthScreen, element: AuthScreenElement): void =>
    log(AccountEventName.AccountCreation, Click, screen, element),

  trackInlineChallengeUiEventShow: inlineChallenge(Show),
  trackInlineChallengeUiEventClick: inlineChallenge(Click),
  trackForceEmailVerificationUiEventShow: forceEmailVerification(Show),
  trackForceEmailVerificationUiEventClick: forceEmailVerification(Click),
  trackPhoneVerificationUiEventShow: phoneVerification(Show),
  trackPhoneVerificationUiEventClick: phoneVerification(Click),
  trackOTPUiEventShow: oneTimeCode(Show),
  trackOTPUiEventClick: oneTimeCode(Click),
  trackAccountChallengeEventSuccess: (context?: string): void =>
    oneTimeCode(Show)(AuthScreen.PinCodeInput, AuthScreenElement.Success, context, true),
  trackEmailVerificationUiEventShow: emailVerification(Show),
  trackEmailVerificationUiEventClick: emailVerification(Click),

  trackResetPasswordEventClick: resetPassword(Click),
  trackAccountResetPasswordDialogClick: resetPassword(Click),
  trackAccountResetPasswordThrougEmailhShowEvent: resetPassword(Show),
  trackAccountResetPasswordCheckyourEmailDialogShow: (): void =>
    logEvent(
      AccountEventName.ResetPassword,
      buildUIEventParams(
        AuthScreen.ResetPasswordThroughEmail,
        AuthScreenElement.CheckYourEmail,
        Dialogue,
        Show,
      ),
    ),

  trackAccountResetPasswordChangePasswordShowEvent: (
    element: AuthScreenElement,
    elementType: AnalyticsElementType = Button,
  ): void =>
    logEvent(
      AccountEventName.ChangePassword,
      buildUIEventParams(AuthScreen.ChangePassword, element, elementType, Show),
    ),
  trackChangePasswordEventClick: (element: AuthScreenElement, succeeded?: boolean): void =>
    log(AccountEventName.ChangePassword, Click, AuthScreen.ChangePassword, element, { succeeded }),
};
