import { useIntl } from 'react-intl';
import { useDialog } from './DialogProvider';
import { discardMessages } from './discard.messages';

interface Confirmation {
  /** Says what would be lost. */
  description: string;
  hasChanged: boolean;
  onConfirm: () => void;
}

/** Asks before changes are given up; without any it goes on at once. */
export function useConfirmationDialogIfNeeded() {
  const { openAcknowledgeDialog } = useDialog();
  const { formatMessage } = useIntl();

  function openConfirmationDialogIfNeeded({ description, hasChanged, onConfirm }: Confirmation) {
    if (!hasChanged) return onConfirm();
    openAcknowledgeDialog({
      title: formatMessage(discardMessages.title),
      description,
      cancelable: true,
      action: {
        label: formatMessage(discardMessages.discard),
        destructive: true,
        position: 'left',
        onPress: onConfirm,
      },
    });
  }

  return { openConfirmationDialogIfNeeded };
}
