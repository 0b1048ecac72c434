import { defineMessages } from 'react-intl';

export const alertMessages = defineMessages({
  info: { id: 'core.Icons.infoAlert', defaultMessage: 'Information', description: 'Kind of a notice' },
  success: { id: 'core.Icons.successAlert', defaultMessage: 'Success', description: 'Kind of a notice' },
  warning: { id: 'core.Icons.warningAlert', defaultMessage: 'Warning', description: 'Kind of a notice' },
  error: { id: 'core.Icons.errorAlert', defaultMessage: 'Error', description: 'Kind of a notice' },
  close: { id: 'core.Icons.close', defaultMessage: 'Close Alert', description: 'Takes a notice away' },
});
