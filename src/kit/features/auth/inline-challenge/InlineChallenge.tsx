import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { useOpeningKey } from '@/kit/core/dialog/useOpeningKey';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { useToggle } from '@/kit/core/hooks/useToggle';
import { InlineChallengeSendCode } from './InlineChallengeSendCode';
import { InlineChallengeVerifyCode } from './InlineChallengeVerifyCode';
import { InlineChallengeVerifySucceed } from './InlineChallengeVerifySucceed';
import { challengeErrorMessages, sendCodeMessages } from './inlineChallenge.messages';
import { type MfaOptions, MfaType } from './MfaType';
import { ResendCodeDialog } from './ResendCodeDialog';
import { useInlineChallengeErrorDialog } from './useInlineChallengeErrorDialog';

enum InlineChallengeStep {
  SEND_CODE = 1,
  VERIFY_PHONE_CODE = 2,
  VERIFY_SUCCEED = 3,
}

export interface InlineChallengeProps {
  /** Ways to get the code. Another record makes an open challenge start over. */
  mfaOptions: MfaOptions;
  open: boolean;
  otpSize?: number;
  /** Sends the code. The error that it rejects with is shown. */
  onSendCode: (request: { variant: MfaType }) => Promise<unknown>;
  /** Checks the code; rejects for a wrong one. */
  onVerifyCode: (answer: { code: string }) => Promise<unknown>;
  /** Called when the code was right or the challenge was given up. */
  onClose: () => void;
  /** Called when people can reach neither their phone nor their e-mail. */
  onNoAccess: () => void;
  onHelp: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Has people prove by a code that they are who they say. Its owner sends the code and checks it. */
export const InlineChallenge = (props: InlineChallengeProps) => (
  <Challenge key={useOpeningKey(props.open, props.mfaOptions)} {...props} />
);

function Challenge({
  mfaOptions: { phoneOption, emailOption },
  open,
  otpSize,
  onSendCode,
  onVerifyCode,
  onClose,
  onNoAccess,
  onHelp,
  testId,
  ref,
}: InlineChallengeProps) {
  const { formatMessage } = useIntl();
  const [step, setStep] = useState(InlineChallengeStep.SEND_CODE);
  const [variant, setVariant] = useState(phoneOption ? MfaType.Phone : MfaType.Email);
  const [isShown, setIsShown] = useToggle(open);
  const [isResendShown, setIsResendShown] = useToggle(false);
  const { errorUI, setErrorProps, handleChallengeAborted } = useInlineChallengeErrorDialog(
    setIsShown,
    onClose,
  );

  async function handleSendCode(request: { variant: MfaType }) {
    try {
      await onSendCode(request);
      setStep(InlineChallengeStep.VERIFY_PHONE_CODE);
    } catch (error) {
      setErrorProps({ message: error instanceof Error ? error.message : undefined });
    }
  }

  async function handleVerifyCode(answer: { code: string }) {
    try {
      await onVerifyCode(answer);
    } catch (error) {
      setErrorProps({
        title: formatMessage(challengeErrorMessages.errorTitle),
        message: formatMessage(challengeErrorMessages.errorMessage),
        defaultActionTitle: formatMessage(challengeErrorMessages.errorButton),
      });
      throw error;
    }
    setStep(InlineChallengeStep.VERIFY_SUCCEED);
  }

  async function handleResendCodeNoAccess() {
    if (variant === MfaType.Email) return onNoAccess();
    await handleSendCode({ variant: MfaType.Email });
    setVariant(MfaType.Email);
  }

  const view = {
    variant,
    phoneRedactedDisplayText: phoneOption?.redactedDisplayText,
    emailRedactedDisplayText: emailOption?.redactedDisplayText,
    onClose: handleChallengeAborted,
    testId,
  };
  const views = {
    [InlineChallengeStep.SEND_CODE]: (
      <InlineChallengeSendCode
        {...view}
        onSubmit={handleSendCode}
        onNoAccess={() => setVariant(MfaType.Email)}
      />
    ),
    [InlineChallengeStep.VERIFY_PHONE_CODE]: (
      <InlineChallengeVerifyCode
        {...view}
        otpSize={otpSize}
        onSubmit={handleVerifyCode}
        onResendCode={() => setIsResendShown(true)}
      />
    ),
    [InlineChallengeStep.VERIFY_SUCCEED]: <InlineChallengeVerifySucceed onClose={onClose} />,
  };

  return (
    <Dialog
      ref={ref}
      variant="drawer"
      fullScreen={useIsMobile()}
      open={open}
      onClose={step === InlineChallengeStep.VERIFY_SUCCEED ? onClose : handleChallengeAborted}
      aria-label={formatMessage(sendCodeMessages.header)}
      // The form is only hidden under the warning: the typed code has to be there afterwards.
      cx={!isShown && { opacity: 0 }}
    >
      {views[step]}
      <ResendCodeDialog
        open={isResendShown}
        variant={variant}
        onClose={() => setIsResendShown(false)}
        onResendCode={handleSendCode}
        onNoAccess={handleResendCodeNoAccess}
        onHelp={onHelp}
        testId={testId}
      />
      {errorUI}
    </Dialog>
  );
}
