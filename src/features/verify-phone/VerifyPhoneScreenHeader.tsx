import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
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
        <ActionIcon
          align="right"
          aria-label={formatMessage(enterCodeMessages.cancel)}
          onClick={close}
          testId={`${testId}CancelButton`}
        >
          <CloseOutlined />
        </ActionIcon>
      }
    />
  );
}
