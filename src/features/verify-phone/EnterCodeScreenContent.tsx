import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { Button } from '@/kit/core/Button';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { OTPInput } from '@/kit/core/form/OTPInput';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { enterCodeText, enterCodeMessages as messages } from './enterCode.messages';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';
import { useOTPMenu } from './useOTPMenu';
import type { useVerifyCode } from './useVerifyCode';

interface EnterCodeScreenContentProps {
  phoneNumber: string;
  verification: ReturnType<typeof useVerifyCode>;
  testId: string;
}

export function EnterCodeScreenContent({ phoneNumber, verification, testId }: EnterCodeScreenContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { changeCode, codeKey, codeRefusal, resend } = verification;
  const { navigateToHelpCenter } = useAccountVerificationNavigation();
  const { showOTPMenu } = useOTPMenu();
  const analytics = useAccountVerificationAnalytics();
  useLogOnce(analytics.logDidntReceiveCodeShow);

  function offerHelp() {
    analytics.logDidntReceiveCodeClick();
    analytics.logResendCodeShow();
    analytics.logHelpLinkShow();
    showOTPMenu({
      onResend: resend,
      onHelp: () => {
        analytics.logHelpLinkClick();
        navigateToHelpCenter();
      },
    });
  }

  return (
    <ScreenContent
      gutter
      scrollable
      ScrollViewProps={{ contentContainerStyle: styles.content }}
      testId={testId}
    >
      <Text variant="h3" component="h1" align="center">
        {formatMessage(messages.title)}
      </Text>
      <Text align="center">{formatMessage(enterCodeText, { lastFour: phoneNumber.slice(-4) })}</Text>
      <OTPInput key={codeKey} autoFocus onOTPChanged={changeCode} testId={`${testId}OTPField`} />
      <ErrorText>{codeRefusal}</ErrorText>
      <Button variant="flat" onClick={offerHelp}>
        {formatMessage(messages.noCode)}
      </Button>
    </ScreenContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), paddingBottom: spacing(2) },
}));
