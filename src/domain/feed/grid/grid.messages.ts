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
});
