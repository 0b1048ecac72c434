import { defineMessages } from 'react-intl';

export const reviewMessages = defineMessages({
  share: {
    id: 'post-flow.share',
    defaultMessage: 'Share',
    description: 'Button that shares the listing that was just posted',
  },
  postAnother: {
    id: 'post-flow.post-another',
    defaultMessage: 'Post another item',
    description: 'Button that begins the next listing',
  },
  miles: {
    id: 'listing-detail.miles_suffix',
    defaultMessage: 'miles',
    description: 'Follows the number of miles that a vehicle has been driven',
  },
  titleSuffix: {
    id: 'post-flow.autos.title.title-suffixes',
    defaultMessage: 'title',
    description: 'Follows the status of a vehicle’s papers, as in "Clean title"',
  },
});
