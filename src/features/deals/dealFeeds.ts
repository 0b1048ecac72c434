import type { MessageDescriptor } from 'react-intl';
import { ModularFeedExplicitRoutes } from '@/graphql/generated/schema';
import { DealsRoute } from '@/navigation/routes/search';
import { emptyTitles, tabTitles } from './deals.messages';

interface DealFeed {
  /** Which of the server's feeds it is. */
  params: { explicit_route: ModularFeedExplicitRoutes };
  title: MessageDescriptor;
  emptyTitle: MessageDescriptor;
}

/** Deal feeds by route, in the order of the tabs. */
export const dealFeeds: Readonly<Record<string, DealFeed>> = {
  [DealsRoute.PriceDropDeals]: {
    params: { explicit_route: ModularFeedExplicitRoutes.PriceDrop },
    title: tabTitles.priceDrop,
    emptyTitle: emptyTitles.priceDrop,
  },
  [DealsRoute.FreeDeals]: {
    params: { explicit_route: ModularFeedExplicitRoutes.Free },
    title: tabTitles.free,
    emptyTitle: emptyTitles.free,
  },
  [DealsRoute.GoodDealsDeals]: {
    params: { explicit_route: ModularFeedExplicitRoutes.BestValue },
    title: tabTitles.goodDeals,
    emptyTitle: emptyTitles.goodDeals,
  },
};
