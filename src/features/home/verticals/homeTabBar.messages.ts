import { defineMessage, defineMessages, type MessageDescriptor } from 'react-intl';
import { CommunityRoute } from '@/navigation/routes/community';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { JobsRoute } from '@/navigation/routes/jobs';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { BrowseRoute } from '@/navigation/routes/search';
import { ServicesRoute } from '@/navigation/routes/services';

export const searchPlaceholderMessage = defineMessage<{ vertical: string }>({
  id: 'HomeTabBar.searchPlaceholder',
  defaultMessage: 'Search {vertical}',
  description: 'In the search field above a part of the marketplace, such as "Search jobs"',
});

const description = 'Follows "Search" in the search field above this part of the marketplace';

const words = defineMessages({
  items: { id: 'HomeTabBar.items', defaultMessage: 'Lindora', description },
  jobs: { id: 'HomeTabBar.jobs', defaultMessage: 'jobs', description },
  services: { id: 'HomeTabBar.services', defaultMessage: 'services', description },
  localEvents: { id: 'HomeTabBar.localEvents', defaultMessage: 'local events', description },
  rentals: { id: 'HomeTabBar.rentals', defaultMessage: 'rentals', description },
  community: { id: 'HomeTabBar.community', defaultMessage: 'community', description },
  coupons: { id: 'HomeTabBar.coupons', defaultMessage: 'coupons', description },
  localNews: { id: 'HomeTabBar.localNews', defaultMessage: 'local news', description },
});

export const verticalWords: Partial<Record<string, MessageDescriptor>> = {
  [BrowseRoute.Items]: words.items,
  [JobsRoute.Jobs]: words.jobs,
  [ServicesRoute.Services]: words.services,
  [LocalEventsRoute.LocalEvents]: words.localEvents,
  [RentalsRoute.Rentals]: words.rentals,
  [CommunityRoute.CommunityFeed]: words.community,
  [CouponsRoute.Coupons]: words.coupons,
  [LocalNewsRoute.LocalNewsFeed]: words.localNews,
};
