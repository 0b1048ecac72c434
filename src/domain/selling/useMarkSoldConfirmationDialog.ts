import { useIntl } from 'react-intl';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { markSoldMessages as messages } from './markSold.messages';

/** Sold confirmation: asks sellers whether something is really sold, as nobody can take it back. */
export function useMarkSoldConfirmationDialog() {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  return {
    openMarkSoldDialog: (onConfirm: () => void) =>
      openAcknowledgeDialog({
        cancelable: true,
        title: formatMessage(messages.title),
        description: formatMessage(messages.description),
        action: { label: formatMessage(messages.markSold), onPress: onConfirm },
      }),
  };
}
