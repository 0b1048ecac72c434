import { randomUUID } from 'node:crypto';
import type { FeedAdditions } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { feedShelf, withAds } from '../ads/feedAds';
import { categoryMeantBy, findCategory, liesIn } from '../categories/categoryTree';
import { interestsOf } from '../interests/interests';
import { isForSale, type Listing } from '../listings/listing';
import { listings } from '../listings/listings';
import { promotionOf } from '../promotions/promotions';
import { isHiddenFrom } from '../relations/relations';
import { correct } from '../search/correction';
import { searchAlerts } from '../search/searchAlerts';
import { categoryFilters } from './categoryFilters';
import { writeCursor } from './cursor';
import { describeRanking } from './debugInformation';
import type { FeedRequest } from './feedRequest';
import { feedTile } from './feedTile';
import { describeFilters } from './filters';
import { compareRanks, findListings } from './findListings';
import { homeModule } from './homeModule';
import { readSearchRequest, type SearchRequest } from './searchRequest';

const PAGE = 20;
/** Some screens show one long page and ask for it with a limit. */
const LARGEST_PAGE = 100;

export function answerFeed({ parameters, cursor, isOfAlert }: FeedRequest, context: RequestContext) {
  const onOffer = listings(context.world)
    .all()
    .filter(
      (listing) => isForSale(listing) && !isHiddenFrom(context.caller, listing.sellerId, context.world),
    );
  const asked = readSearchRequest(parameters, listings(context.world), interestsOf(context));
  const { keywords, query } = readKeyword(asked, onOffer);
  const forced = asked.categoryId || asked.skipForcedCategory ? undefined : categoryMeantBy(asked.keyword);
  const request = { ...asked, categoryId: forced?.id ?? asked.categoryId };
  const search = new Map([...parameters, ['q', keywords[0] ?? '']]);
  const special = categoryFilters(request.categoryId, onOffer, parameters);
  const found = findListings(
    request,
    keywords,
    onOffer.filter((listing) => special.every(({ matches }) => matches(listing))),
    (listing) => promotionOf(listing, context.world).isPromoted,
  );
  const sessionId = cursor?.sessionId ?? randomUUID();
  const isFirstOfHome = isHome(request) && !parameters.has('curated_type') && !cursor;
  const module = isFirstOfHome ? homeModule(found, sessionId, context) : undefined;
  const shown = cursor?.shown ?? module?.shown ?? [];
  const left = found
    .filter(({ listing }) => !shown.includes(listing.id))
    .filter(({ rank }) => !cursor || compareRanks(rank, cursor.after) > 0);
  const page = left.slice(0, Math.min(request.limit ?? PAGE, LARGEST_PAGE));
  const last = left.length > page.length && !request.limit ? page.at(-1) : undefined;
  const listingTiles = page.map(({ listing }) => feedTile(listing, context));
  const pageNumber = Math.round((found.length - left.length) / PAGE);
  const tiles = request.limit
    ? listingTiles
    : withAds(listingTiles, pageNumber, Boolean(request.keyword), context);
  const shelf = isFirstOfHome ? feedShelf(sessionId, context) : undefined;
  const modules = [module?.module, shelf].filter((part) => part !== undefined);
  return {
    looseTiles: request.keyword && !last && !isOfAlert ? [...tiles, searchAlertTile(request.keyword)] : tiles,
    modules,
    filters: [...describeFilters(request), ...special.map(({ describe }) => describe())],
    feedAdditions: findAdditions(request),
    categoryInfo: findCategory(request.categoryId) && {
      categoryId: request.categoryId,
      isForcedCategory: forced !== undefined,
    },
    query,
    searchAlert: context.caller && searchAlerts(context.world).describe(context.caller.id, search),
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: last ? writeCursor({ after: last.rank, sessionId, shown }) : null,
    legacyFeedOptions: [],
    debugInformation: describeRanking({ request, found, page, modules }, context),
  };
}

/** What is searched for, and what the app says about it. */
function readKeyword({ keyword, skipCorrection, hasPhoto }: SearchRequest, onOffer: readonly Listing[]) {
  if (!keyword || hasPhoto) return { keywords: [], query: null };
  const correction = skipCorrection ? undefined : correct(keyword, onOffer);
  const suggested = correction?.suggestedQuery ?? keyword;
  const keywords = {
    ORIGINAL_QUERY: [keyword],
    SUGGESTED_QUERY: [suggested],
    MIXED_FEED: [keyword, suggested],
  }[correction?.decision ?? 'ORIGINAL_QUERY'];
  return {
    keywords,
    query: {
      originalQuery: keyword,
      appliedQuery: keywords.at(-1),
      suggestedQuery: correction?.suggestedQuery,
      decisionType: correction?.decision,
    },
  };
}

const isHome = ({ keyword, categoryId, hasPhoto, route, sort }: SearchRequest) =>
  !keyword && !categoryId && !hasPhoto && !route && sort === 'best';

function findAdditions({ route, categoryId }: SearchRequest): FeedAdditions[] {
  if (route === 'PRICE_DROP' || route === 'FREE' || route === 'BEST_VALUE') return ['DEALS_FEED'];
  return liesIn(categoryId, '5.1') ? ['VEHICLE_DETAILS'] : [];
}

/** The tile at the end of a search, by which it can be kept as an alert. */
const searchAlertTile = (keyword: string) => ({
  __typename: 'ModularFeedTileSearchAlert' as const,
  tileId: 'search-alert',
  tileType: 'SEARCH_ALERT',
  title: keyword,
});
