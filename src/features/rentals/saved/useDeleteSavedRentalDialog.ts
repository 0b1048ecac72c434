import { useIntl } from 'react-intl';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { savedMessages as messages } from './saved.messages';

export function useDeleteSavedRentalDialog() {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  return {
    openDeleteSavedRentalDialog: (onConfirm: () => void) =>
      openAcknowledgeDialog({
        title: formatMessage(messages.deleteTitle),
        description: formatMessage(messages.deleteDescription),
        action: { label: formatMessage(messages.deleteAction), destructive: true, onPress: onConfirm },
        cancelable: true,
      }),
  };
}
