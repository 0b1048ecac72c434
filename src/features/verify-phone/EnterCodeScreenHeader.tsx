import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { enterCodeMessages as messages } from './enterCode.messages';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';

/** Back leads to the phone number, the cross out of the whole verification. */
export function EnterCodeScreenHeader({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { logBackButtonShow, logBackButtonClick, logCancelButtonShow, logCancelButtonClick } =
    useAccountVerificationAnalytics();
  useLogOnce(() => {
    logBackButtonShow();
    logCancelButtonShow();
  });

  function goBack() {
    logBackButtonClick();
    navigation.goBack();
  }

  function close() {
    logCancelButtonClick();
    navigation.pop(2);
  }

  return (
    <ScreenHeader
      gutter
      align="center"
      testId={testId}
      leftAction={
        <BackButton
          aria-label={formatMessage(messages.back)}
          onClick={goBack}
          testId={`${testId}BackButton`}
        />
      }
      rightAction={
        <ActionIcon
          align="right"
          aria-label={formatMessage(messages.cancel)}
          onClick={close}
          testId={`${testId}CancelButton`}
        >
          <CloseOutlined />
        </ActionIcon>
      }
    />
  );
}
