import type { GetModularFeedQuery } from '@/graphql/generated/feed';

/** How the server has ranked a feed. */
export type FeedDebugInformation = NonNullable<
  NonNullable<GetModularFeedQuery['modularFeed']>['debugInformation']
>;
