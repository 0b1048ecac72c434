import { defineMessages } from 'react-intl';

export const confirmationMessages = defineMessages({
  eventPosted: {
    id: 'PostLocalEventConfirmationScreen.eventPosted',
    defaultMessage: 'Event posted!',
    description: 'Title after a new event was posted',
  },
  eventUpdated: {
    id: 'PostLocalEventConfirmationScreen.eventUpdated',
    defaultMessage: 'Event updated!',
    description: 'Title after an event was changed',
  },
  share: {
    id: 'PostLocalEventConfirmationScreen.share',
    defaultMessage: 'Share my event',
    description: 'Button that sends an event that was just posted to others',
  },
  manageListings: {
    id: 'PostLocalEventConfirmationScreen.manageListings',
    defaultMessage: 'Manage listings',
    description: 'Button that leads to the events that somebody has posted',
  },
});
