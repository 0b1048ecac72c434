import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Button } from '@/kit/core/Button';
import { OTP_INPUT_SIZE } from '@/kit/core/form/OTPInput';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { enterCodeMessages as messages } from './enterCode.messages';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';
import type { useVerifyCode } from './useVerifyCode';

interface EnterCodeScreenFooterProps {
  verification: ReturnType<typeof useVerifyCode>;
  testId: string;
}

/** For a code that is complete but couldn't be sent: the last digit doesn't come twice. */
export function EnterCodeScreenFooter({ verification, testId }: EnterCodeScreenFooterProps) {
  const { formatMessage } = useIntl();
  const { code, verify, loading } = verification;
  const { loading: isLoadingUser } = useCurrentUser();
  useLogOnce(useAccountVerificationAnalytics().logVerifyCodeShow);
  return (
    <ScreenFooter gutter testId={testId}>
      <Button
        variant="primary"
        size="large"
        fullWidth
        disabled={code.length !== OTP_INPUT_SIZE}
        loading={loading || isLoadingUser}
        onClick={verify}
      >
        {formatMessage(messages.verify)}
      </Button>
    </ScreenFooter>
  );
}
