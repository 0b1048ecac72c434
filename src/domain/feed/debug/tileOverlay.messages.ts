import { defineMessages } from 'react-intl';

export const tileOverlayMessages = defineMessages({
  pleaseLoadAttributes: {
    id: 'FeedDebugMenu.TileOverlay.pleaseLoadAttributes',
    defaultMessage: 'Turn on debug data fetching',
    description: 'Over a listing, for developers: nothing is known of its ranking yet',
  },
  noAttributes: {
    id: 'FeedDebugMenu.TileOverlay.noAttributes',
    defaultMessage: 'No attributes',
    description: 'Over a listing, for developers: the ranking knows nothing of it',
  },
  noValue: {
    id: 'FeedDebugMenu.TileOverlay.noValue',
    defaultMessage: 'No value',
    description: 'Over a listing, for developers: in place of an empty value of its ranking',
  },
});
