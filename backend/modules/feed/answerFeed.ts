import { randomUUID } from 'node:crypto';
import type { FeedAdditions } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { feedShelf, withAds } from '../ads/feedAds';
import { findCategory, liesIn } from '../categories/categoryTree';
import { searchAlerts } from '../search/searchAlerts';
import { writeCursor } from './cursor';
import { describeRanking } from './debugInformation';
import type { FeedRequest } from './feedRequest';
import { feedTile } from './feedTile';
import { describeFilters } from './filters';
import { compareRanks } from './findListings';
import { homeModule } from './homeModule';
import { searchOffers } from './searchOffers';
import type { SearchRequest } from './searchRequest';

const PAGE = 20;
/** Some screens show one long page and ask for it with a limit. */
const LARGEST_PAGE = 100;

/** A page of listings with all that stands around them. The first page of home has modules between its rows. */
export function answerFeed({ parameters, cursor, isOfAlert }: FeedRequest, context: RequestContext) {
  const { found, request, isForcedCategory, ownFilters, keyword, query } = searchOffers(parameters, context);
  const sessionId = cursor?.sessionId ?? randomUUID();
  const isFirstOfHome = isHome(request) && !parameters.has('curated_type') && !cursor;
  const module = isFirstOfHome ? homeModule(found, sessionId, context) : undefined;
  const shelf = isFirstOfHome ? feedShelf(sessionId, context) : undefined;
  const modules = [module?.module, shelf].filter((part) => part !== undefined);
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

  return {
    looseTiles: request.keyword && !last && !isOfAlert ? [...tiles, searchAlertTile(request.keyword)] : tiles,
    modules,
    filters: [...describeFilters(request), ...ownFilters.map(({ describe }) => describe())],
    feedAdditions: findAdditions(request),
    categoryInfo: findCategory(request.categoryId) && { categoryId: request.categoryId, isForcedCategory },
    query,
    searchAlert:
      context.caller &&
      searchAlerts(context.world).describe(context.caller.id, new Map([...parameters, ['q', keyword]])),
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: last ? writeCursor({ after: last.rank, sessionId, shown }) : null,
    legacyFeedOptions: [],
    debugInformation: describeRanking({ request, found, page, modules }, context),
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
