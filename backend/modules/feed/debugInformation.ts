import type { RequestContext } from '../../context';
import type { feedShelf } from '../ads/feedAds';
import { findCategory, liesIn } from '../categories/categoryTree';
import { interestsOf } from '../interests/interests';
import { views } from '../listings/views';
import { distanceInMiles } from '../location/geocoder';
import { promotionOf } from '../promotions/promotions';
import type { Ranked } from './findListings';
import type { homeModule } from './homeModule';
import type { SearchRequest } from './searchRequest';

const HOUR = 3_600_000;

interface Ranking {
  modules: readonly (
    | NonNullable<ReturnType<typeof homeModule>>['module']
    | NonNullable<ReturnType<typeof feedShelf>>
  )[];
  request: SearchRequest;
  found: readonly Ranked[];
  page: readonly Ranked[];
}

/** For developers: why the feed is as it is. */
export function describeRanking({ request, found, page, modules }: Ranking, context: RequestContext) {
  const { world } = context;
  const interests = interestsOf(context);
  const isPromoted = ({ listing }: Ranked) => promotionOf(listing, world).isPromoted;
  const organic = page.filter((ranked) => !isPromoted(ranked));
  const stats = {
    order: request.sort,
    candidates: found.length,
    promoted: found.filter(isPromoted).length,
    radius: `${request.miles} miles`,
    place: `${request.place.latitude}, ${request.place.longitude}`,
  };
  return {
    rankingStats: toKeyValues(stats),
    modules,
    categoryAffinities: interests.map((id, index) => ({
      affinity: findCategory(id)?.label ?? id,
      affinityOwner: context.caller ? 'user' : 'session',
      decay: (0.9 ** index).toFixed(2),
      count: found.filter(({ listing }) => liesIn(listing.categoryId, id)).length,
    })),
    lastViewedItems: (context.caller ? views(world).of(context.caller.id) : []).map((listingId) => ({
      listingId,
    })),
    rankedListings: organic.map(({ listing }) => ({
      listingId: listing.listingId,
      attributes: toKeyValues({
        distance: distanceInMiles(request.place, listing.place).toFixed(1),
        'age in hours': Math.round((world.clock.now() - listing.posted) / HOUR),
        'good deal': listing.isGoodDeal ? 'yes' : 'no',
      }),
    })),
  };
}

const toKeyValues = (values: Record<string, string | number>) =>
  Object.entries(values).map(([key, value]) => ({ key, value: String(value) }));
