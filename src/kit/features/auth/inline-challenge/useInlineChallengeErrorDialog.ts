import { useIntl } from 'react-intl';
import { useErrorDialog } from '@/kit/core/form/validation/useErrorDialog';
import { challengeErrorMessages as messages } from './inlineChallenge.messages';

/** The errors of a challenge, and the warning before someone gives it up. */
export function useInlineChallengeErrorDialog(setIsShown: (isShown: boolean) => void, onClose: () => void) {
  const { formatMessage } = useIntl();
  const dialog = useErrorDialog();

  function handleCloseWarningDialog() {
    dialog.closeErrorDialog();
    onClose();
  }
  function handleVerifyWarningDialog() {
    dialog.closeErrorDialog();
    setIsShown(true);
  }
  function handleChallengeAborted() {
    setIsShown(false);
    dialog.setErrorProps({
      title: formatMessage(messages.warningTitle),
      message: formatMessage(messages.warningMessage),
      dismissible: false,
      actions: [
        {
          title: formatMessage(messages.warningCloseButton),
          variant: 'tertiary',
          onClick: handleCloseWarningDialog,
        },
        { title: formatMessage(messages.warningVerifyButton), onClick: handleVerifyWarningDialog },
      ],
    });
  }

  return { ...dialog, handleChallengeAborted };
}
