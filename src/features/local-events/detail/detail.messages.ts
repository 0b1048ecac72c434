import { defineMessage, defineMessages } from 'react-intl';

export const detailMessages = defineMessages({
  retry: {
    id: 'LocalEventDetailScreen.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads the page of an event again',
  },
  back: {
    id: 'local-events.LocalEventsDetailScreenHeader.backLabel',
    defaultMessage: 'Back',
    description: 'Name of the button that leaves the page of an event',
  },
  getTickets: {
    id: 'LocalEventsGetTicketsButton.getTickets',
    defaultMessage: 'Get tickets',
    description: 'Button that opens the page on which an event’s tickets are sold',
  },
  notFoundTitle: {
    id: 'LocalEventDetailNotFoundContent.title',
    defaultMessage: 'This event isn’t available',
    description: 'In place of an event that was deleted',
  },
  notFoundDescription: {
    id: 'LocalEventDetailNotFoundContent.description',
    defaultMessage: 'It may be over, or its organizer has taken it down.',
    description: 'Below "This event isn’t available"',
  },
});

export const thirdPartyWebsite = defineMessage<{ buttonCopy: string }>({
  id: 'localEventFooter.thirdPartyWebsite',
  defaultMessage: 'Tapping "{buttonCopy}" will take you to a third-party website.',
  description: 'Below the button that opens the page on which an event’s tickets are sold',
});
