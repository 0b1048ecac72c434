import { defineMessages } from 'react-intl';

export const quillotMessages = defineMessages({
  error: { id: 'core.Quillot.Failure', defaultMessage: 'There was an error', description: 'failure message' },
  notfound: { id: 'core.Quillot.NotFound', defaultMessage: 'Not Found', description: 'not found message' },
  maintenance: {
    id: 'core.Quillot.ScheduledMaintenance',
    defaultMessage: 'We are down for scheduled maintenance, back soon!',
    description: 'scheduled maintenance',
  },
  unauthorized: {
    id: 'core.Quillot.Unauthorized',
    defaultMessage: 'Unauthorized Access',
    description: 'unauthorized',
  },
});
