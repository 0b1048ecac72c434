import { useIntl } from 'react-intl';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { detailMessages as messages } from './detail.messages';

export function useUnavailableRentalDialog() {
  const { formatMessage } = useIntl();
  const { openAcknowledgeDialog } = useDialog();
  return {
    openUnavailableRentalDialog: () =>
      openAcknowledgeDialog({
        title: formatMessage(messages.unavailableTitle),
        description: formatMessage(messages.unavailableDescription),
        action: { label: formatMessage(messages.unavailableAction) },
      }),
  };
}
