import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { OTP_INPUT_SIZE, OTPInput } from '@/kit/core/form/OTPInput';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Text } from '@/kit/core/Text';
import { ClosableDialogPage } from '../ClosableDialogPage';
import { codeSentMessages, verifyCodeMessages as messages } from './inlineChallenge.messages';
import { MfaType } from './MfaType';

interface InlineChallengeVerifyCodeProps {
  variant: MfaType;
  phoneRedactedDisplayText?: string;
  emailRedactedDisplayText?: string;
  otpSize?: number;
  /** Checks the code; rejects for a wrong one. */
  onSubmit: (answer: { code: string }) => Promise<unknown>;
  onResendCode: () => void;
  onClose: () => void;
  testId?: string;
}

/** Field for the code. A refused code has to be changed before it can be sent again. */
export function InlineChallengeVerifyCode({
  variant,
  phoneRedactedDisplayText = '',
  emailRedactedDisplayText = '',
  otpSize = OTP_INPUT_SIZE,
  onSubmit,
  onResendCode,
  onClose,
  testId,
}: InlineChallengeVerifyCodeProps) {
  const { formatMessage } = useIntl();
  const [code, setCode] = useState('');
  const { refusal, refuse } = useRefusal(code);
  const { run: verify, loading } = useSingleAction(async () => {
    try {
      await onSubmit({ code });
    } catch {
      refuse(code);
    }
  });
  return (
    <ClosableDialogPage
      onClose={onClose}
      actions={
        <Button
          fullWidth
          variant="primary"
          loading={loading}
          disabled={code.length !== otpSize || refusal !== undefined}
          onClick={verify}
          testId={testId && `${testId}VerifyButton`}
        >
          {formatMessage(messages.verifyText)}
        </Button>
      }
    >
      <Text variant="h4" component="h2" align="center">
        {formatMessage(messages.header)}
      </Text>
      <Text align="center">
        {variant === MfaType.Phone
          ? formatMessage(codeSentMessages.phone, { maskedInput: phoneRedactedDisplayText })
          : formatMessage(codeSentMessages.email, { maskedInput: emailRedactedDisplayText })}
      </Text>
      <OTPInput size={otpSize} onOTPChanged={setCode} testId={testId && `${testId}codeInput`} />
      <Button variant="flat" onClick={onResendCode} testId={testId && `${testId}ResendCodeButton`}>
        {formatMessage(messages.resendCodeButton)}
      </Button>
    </ClosableDialogPage>
  );
}
