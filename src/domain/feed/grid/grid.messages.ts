import { defineMessages } from 'react-intl';

export const gridMessages = defineMessages({
  seeMore: {
    id: 'module.moduleFooter.seeMore',
    defaultMessage: 'See more',
    description: 'Opens all listings of a module, of which the feed shows a few',
  },
  info: {
    id: 'feed.FeedCarouselModule.info',
    defaultMessage: 'Info',
    description: 'Button that explains a row of tiles',
  },
  pageFailed: {
    id: 'feed.grid.pageFailed',
    defaultMessage: "Couldn't load more",
    description: 'At the end of a feed whose next page could not be loaded',
  },
  retry: {
    id: 'feed.grid.retry',
    defaultMessage: 'Retry',
    description: 'Button that asks for the next page of a feed again',
  },
});
