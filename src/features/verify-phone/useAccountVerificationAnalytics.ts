import { AccountEventName } from '@/analytics/account/accountNames';
import { AuthChannel, AuthScreenElement } from '@/analytics/auth/authNames';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import { useFirebase } from '@/analytics/useFirebase';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { useRouteParams } from '@/navigation/useRouteParams';

const { Button, Link } = AnalyticsElementType;
const { Click, Show } = AnalyticsActionType;

/** What people see and press on the screens that verify their phone. */
export function useAccountVerificationAnalytics() {
  const { name } = useScreen();
  const { logEvent } = useFirebase();
  const { context, challengeId } = useRouteParams<{ context: string; challengeId: string }>();

  const log = (params: object) =>
    logEvent(AccountEventName.PhoneVerification, {
      screen_name: name,
      ...params,
      context,
      challenge_id: challengeId,
    });
  const show = (element: AuthScreenElement, type: AnalyticsElementType = Button) =>
    log(buildUIEventParams(name, element, type, Show));
  const click = (element: AuthScreenElement, type: AnalyticsElementType = Button) =>
    log(buildUIEventParams(name, element, type, Click));
  /** Without an outcome nothing was sent, as the form wasn't filled in rightly. */
  const clickThatSends = (element: AuthScreenElement, success?: boolean) =>
    log({ ...buildUIEventParams(name, element, Button, Click), success });

  return {
    logSendCodeButtonShow: () => show(AuthScreenElement.SendCode),
    logSendCodeButtonClick: (success?: boolean) => clickThatSends(AuthScreenElement.SendCode, success),
    logBackButtonShow: () => show(AuthScreenElement.Back),
    logBackButtonClick: () => click(AuthScreenElement.Back),
    logDidntReceiveCodeShow: () => show(AuthScreenElement.DidntReceive),
    logDidntReceiveCodeClick: () => click(AuthScreenElement.DidntReceive),
    logResendCodeShow: () => show(AuthScreenElement.Resend),
    logResendCodeClick: (success?: boolean) => clickThatSends(AuthScreenElement.Resend, success),
    logHelpLinkShow: () => show(AuthScreenElement.Help, Link),
    logHelpLinkClick: () => click(AuthScreenElement.Help, Link),
    logVerifyCodeShow: () => show(AuthScreenElement.VerifyPinCode),
    logVerifyCodeClick: (success?: boolean) => clickThatSends(AuthScreenElement.VerifyPinCode, success),
    logLearnMoreShow: () => show(AuthScreenElement.LearnMore),
    logLearnMoreClick: () => click(AuthScreenElement.LearnMore),
    logCancelButtonShow: () => show(AuthScreenElement.Cancel),
    logCancelButtonClick: () => click(AuthScreenElement.Cancel),
    logPhoneVerifiedSuccess: () => log({ verification_sent_channel: AuthChannel.Phone }),
  };
}
