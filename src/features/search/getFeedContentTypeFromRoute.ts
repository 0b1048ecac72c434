import { FeedContentType } from '@/config/FeedContentType';
import { CommunityRoute } from '@/navigation/routes/community';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { JobsRoute } from '@/navigation/routes/jobs';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { ServicesRoute } from '@/navigation/routes/services';

const types: Partial<Record<string, FeedContentType>> = {
  [JobsRoute.Jobs]: FeedContentType.Jobs,
  [ServicesRoute.Services]: FeedContentType.Services,
  [LocalEventsRoute.LocalEvents]: FeedContentType.LocalEvents,
  [RentalsRoute.Rentals]: FeedContentType.Rentals,
  [CouponsRoute.Coupons]: FeedContentType.Coupons,
  [CommunityRoute.CommunityFeed]: FeedContentType.Community,
  [LocalNewsRoute.LocalNewsFeed]: FeedContentType.LocalNews,
};

/** Type of content that a vertical's tab searches for. */
export const getFeedContentTypeFromRoute = (routeName: string): FeedContentType =>
  types[routeName] ?? FeedContentType.Default;
