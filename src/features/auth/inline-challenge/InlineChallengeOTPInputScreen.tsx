import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { MfaType } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { OTP_INPUT_SIZE, OTPInput } from '@/kit/core/form/OTPInput';
import { LDButton } from '@/kit/native/LDButton';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ChallengePage } from './ChallengePage';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';
import { inlineChallengeMessages as messages } from './inlineChallenge.messages';
import { useChallengeAction } from './useChallengeAction';
import { useChallengeEvents } from './useChallengeEvents';
import { useChannelText } from './useChannelText';
import { useMissingCodeHelp } from './useMissingCodeHelp';

const screen = AuthScreen.InlineChallengeOtpInput;
const { Cancel, VerifyPinCode, DidntReceive } = AuthScreenElement;

/** Takes the code, and helps those who got none. */
export function InlineChallengeOTPInputScreen() {
  const { formatMessage } = useIntl();
  const { type = MfaType.Email } = useRouteParams<{ type: MfaType }>();
  const { requestOTP, otpRequiredAction, hasLeft } = useInlineChallengeCoordination();
  const [code, setCode] = useState('');
  const { run, loading } = useChallengeAction();
  const events = useChallengeEvents(screen, type, [Cancel, VerifyPinCode, DidntReceive]);
  const resend = () => run(() => requestOTP(type));
  const offerHelp = useMissingCodeHelp({ type, events, run, resend });

  function verify() {
    events.click(VerifyPinCode);
    run(async () => {
      await otpRequiredAction(code);
      if (hasLeft()) return;
      // Navigation may still be opening this screen when the answer is quick.
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.InlineChallengeCongrats, { type }),
      );
    }, onRefused);
  }

  function onRefused(error: unknown) {
    const { code: reason, title = '', message = '' } = GraphGQLErrorParser(error);
    if (reason !== AUTH_ERROR_CODE.EXPIRED_OTP) return LDCommonNavs.presentError({ error });
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title,
        body: message,
        affirmText: formatMessage(messages.resendCode),
        onAffirm: resend,
      }),
    );
  }

  return (
    <ChallengePage
      screenName={screen}
      header={formatMessage(messages.codeHeader)}
      text={useChannelText('code', type)}
      onClose={() => events.click(Cancel)}
      baseTestID="inline-challenge-otp-input-screen"
      footer={
        <LDButton
          title={formatMessage(commonActions.verify)}
          disabled={code.length !== OTP_INPUT_SIZE}
          loading={loading}
          onClick={verify}
        />
      }
    >
      <OTPInput autoFocus onOTPChanged={setCode} />
      <LDButton buttonType="flat" title={formatMessage(messages.noCode)} onClick={offerHelp} />
    </ChallengePage>
  );
}
