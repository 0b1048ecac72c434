import { defineMessages } from 'react-intl';

export const tileMessages = defineMessages({
  newEvent: {
    id: 'LocalEventFeedTileV2.New',
    defaultMessage: 'New',
    description: 'Marks an event that was posted lately',
  },
});
