import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ActionText } from '@/kit/core/screen/ActionText';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';
import { enterCodeMessages } from './enterCode.messages';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';

export function VerifyPhoneScreenHeader({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { logCancelButtonShow, logCancelButtonClick } = useAccountVerificationAnalytics();
  useLogOnce(logCancelButtonShow);

  function close() {
    logCancelButtonClick();
    LDNavigation.goBack();
  }

  return (
    <ScreenHeader
      gutter
      testId={testId}
      rightAction={
        <ActionText onClick={close} testId={`${testId}CancelButton`}>
          {formatMessage(enterCodeMessages.cancel)}
        </ActionText>
      }
    />
  );
}
