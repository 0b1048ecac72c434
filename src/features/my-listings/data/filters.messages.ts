import { defineMessages } from 'react-intl';
import {
  MyListingsPostDateOptions as PostDate,
  MyListingsFilterStatusOptions as Status,
} from './filterNames';

export const filterTitles = defineMessages({
  status: {
    id: 'my-listings.filters.status',
    defaultMessage: 'Status',
    description: 'Heading of the choice between listings for sale and archived ones',
  },
  postDate: {
    id: 'my-listings.filters.postDate',
    defaultMessage: 'Date posted',
    description: 'Heading of the choice when listings were posted; also the button that opens it',
  },
});

const status = 'Which of their own listings the seller sees';
const posted = 'When the listings were posted that the seller sees';

export const statusLabels = defineMessages({
  [Status.ForSale]: { id: 'my-listings.filters.forSale', defaultMessage: 'Active', description: status },
  [Status.Archived]: { id: 'my-listings.filters.archived', defaultMessage: 'Archived', description: status },
});

export const postDateLabels = defineMessages({
  [PostDate.All]: { id: 'my-listings.filters.all', defaultMessage: 'Any time', description: posted },
  [PostDate.Today]: { id: 'my-listings.filters.today', defaultMessage: 'Today', description: posted },
  [PostDate.ThisWeek]: {
    id: 'my-listings.filters.thisWeek',
    defaultMessage: 'This week',
    description: posted,
  },
  [PostDate.ThisMonth]: {
    id: 'my-listings.filters.thisMonth',
    defaultMessage: 'This month',
    description: posted,
  },
  [PostDate.PrevMonth]: {
    id: 'my-listings.filters.prevMonth',
    defaultMessage: 'Last month',
    description: posted,
  },
  [PostDate.PrevThreeMonths]: {
    id: 'my-listings.filters.prevThreeMonths',
    defaultMessage: 'Last three months',
    description: posted,
  },
  [PostDate.Older]: { id: 'my-listings.filters.older', defaultMessage: 'Older', description: posted },
});
