import { defineMessage, defineMessages } from 'react-intl';

export const feedDebugMessages = defineMessages({
  title: {
    id: 'feed-debug.DevSettingsFeedDebugScreen.title',
    defaultMessage: 'Feed debug',
    description: 'Title of the screen on which developers see how a feed was ranked',
  },
  enableFetchDebugInfo: {
    id: 'feed-debug.DevSettingsFeedDebugScreen.enableFetchDebugInfo',
    defaultMessage: 'Enable fetch debug info',
    description: 'Switch that asks the server how it ranks feeds',
  },
  enableTileOverlay: {
    id: 'feed-debug.DevSettingsFeedDebugScreen.enableTileOverlay',
    defaultMessage: 'Enable tile overlay',
    description: 'Switch that lays over each listing what its ranking knows of it',
  },
  dataRequired: {
    id: 'feed-debug.EnableFetchDebugData.dataRequired',
    defaultMessage: 'Debug data is required for this view.',
    description: 'In place of what the server hasn’t been asked for',
  },
  enableDebugData: {
    id: 'feed-debug.EnableFetchDebugData.enableDebugData',
    defaultMessage: 'Enable Debug Data Fetching',
    description: 'Button that asks the server how it ranks feeds',
  },
  refreshFeed: {
    id: 'feed-debug.EnableFetchDebugData.refreshFeed',
    defaultMessage: 'This will refresh the feed below.',
    description: 'Below the button that asks the server how it ranks feeds',
  },
  selectAttributes: {
    id: 'FeedDebugMenu.RankingScoresSelection.cta',
    defaultMessage: 'Select which attributes to render on listing tiles.',
    description: 'Above the switches for what is laid over listings',
  },
  note: {
    id: 'FeedDebugMenu.RankingScoresSelection.note',
    defaultMessage: 'Note: ',
    description: 'Begins a remark about the switches for what is laid over listings',
  },
  disclaimer: {
    id: 'FeedDebugMenu.RankingScoresSelection.disclaimer',
    defaultMessage:
      'these attributes will only be rendered on top of organically ranked listings and will not be included on promoted listings.',
    description: 'Remark about the switches for what is laid over listings',
  },
  loadMore: {
    id: 'FeedDebugMenu.loadMoreListings',
    defaultMessage: 'Load 100 Listings (This will hit ListingReader)',
    description: 'Button that loads more listings of the feed in full',
  },
});

export const sortMessage = defineMessage<{ sortType: string }>({
  id: 'FeedDebugMenu.sort',
  defaultMessage: 'Sort: {sortType}',
  description: 'Button that changes the order of a list: "Key" is by name, "Value" by count',
});

export const loadedListingsMessage = defineMessage<{
  loadedListingCount: number;
  totalListingCount: number;
}>({
  id: 'FeedDebugMenu.loadedListings',
  defaultMessage: 'Loaded listings {loadedListingCount}/{totalListingCount}',
  description: 'How many listings of the feed have been loaded in full',
});

export const totalTilesMessage = defineMessage<{ tiles: number }>({
  id: 'FeedDebugMenu.totalTiles',
  defaultMessage: 'Total tiles: {tiles}',
  description: 'How many entries of the feed a list counts',
});
