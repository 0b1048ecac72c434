import { randomUUID } from 'node:crypto';
import type { ModularFeedInput, SearchParam } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { pageOf } from '../../graphql/pageOf';
import { readParameters } from '../feed/readParameters';
import { distanceInMiles, findZipcode } from '../location/geocoder';
import { readSearchPlace } from '../location/readSearchPlace';
import { isHiddenFrom } from '../relations/relations';
import { fitsTyped } from '../search/words';
import { describeInHouse } from './describeService';
import { describePartner, partners } from './partners';
import { findServiceCategory, SERVICE_CATEGORIES } from './serviceCategories';
import { stateOf } from './servicePost';
import { servicePosts } from './servicePosts';

const PAGE = 10;
const REACH = 50;
const MOST_SUGGESTIONS = 8;
const POSTS_BETWEEN = 3;

interface Provider {
  id: string;
  name: string;
  about: string;
  categoryId: string;
  zipcode: string;
  describe: () => { __typename: 'ModularFeedTileInHouseService' | 'ModularFeedTileThumbtackService' };
}

/** The firms of both kinds: after every few of the partner's comes one of the town. */
function listProviders(context: RequestContext): Provider[] {
  const { world, caller } = context;
  const posted = [...servicePosts(world).values()]
    .filter((post) => stateOf(post, world) === 'ACTIVE' && !isHiddenFrom(caller, post.ownerId, world))
    .sort((a, b) => b.updated - a.updated)
    .map((post) => ({
      id: post.id,
      name: post.businessName,
      about: post.introduction,
      categoryId: post.categoryId,
      zipcode: post.zipcode,
      describe: () => ({
        __typename: 'ModularFeedTileInHouseService' as const,
        tileId: post.id,
        tileType: 'IN_HOUSE_SERVICE' as const,
        inHouseService: describeInHouse(post, context),
      }),
    }));
  const ofPartner = partners.map((partner) => ({
    ...partner,
    describe: () => ({
      __typename: 'ModularFeedTileThumbtackService' as const,
      tileId: partner.id,
      tileType: 'THUMBTACK_SERVICE' as const,
      thumbtackService: describePartner(partner, context),
    }),
  }));
  return [...posted, ...ofPartner];
}

/** Somebody of the town comes first, and again after every few firms of the partner. */
function mix(found: readonly Provider[]) {
  const own = found.filter(({ id }) => !id.startsWith('partner'));
  const others = found.filter(({ id }) => id.startsWith('partner'));
  return others
    .flatMap((provider, index) =>
      index % POSTS_BETWEEN === 0 ? [...own.splice(0, 1), provider] : [provider],
    )
    .concat(own);
}

export function answerServiceFeed({ searchParams, pageCursor }: ModularFeedInput, context: RequestContext) {
  const params = readParameters(searchParams);
  const keyword = params.get('q')?.trim() ?? '';
  const category =
    findServiceCategory(params.get('cid') ?? '') ??
    SERVICE_CATEGORIES.find(({ name }) => name === params.get('service_category'));
  const place = readSearchPlace(searchParams);
  const found = listProviders(context).filter(
    (provider) =>
      (category ? provider.categoryId === category.id : matches(provider, keyword)) &&
      isNear(provider, place),
  );
  const { page, nextPageCursor } = pageOf(mix(found), pageCursor, ({ id }) => id, PAGE);
  const sessionId = randomUUID();
  return {
    looseTiles: page.map(({ describe }) => describe()),
    modules: [],
    filters: [],
    query: keyword ? { originalQuery: keyword, appliedQuery: keyword } : null,
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: nextPageCursor,
    legacyFeedOptions: [],
  };
}

function isNear({ zipcode }: Provider, place: { latitude: number; longitude: number }) {
  const at = findZipcode(zipcode);
  return at !== undefined && distanceInMiles(at, place) <= REACH;
}

const matches = ({ name, about, categoryId }: Provider, keyword: string) =>
  fitsTyped(`${name} ${about} ${findServiceCategory(categoryId)?.displayName}`, keyword);

/** Trades and firms that begin like what has been typed. */
export function suggestServices(params: readonly SearchParam[], context: RequestContext) {
  const prefix =
    params
      .find(({ key }) => key === 'prefix')
      ?.value?.trim()
      .toLowerCase() ?? '';
  const names = [
    ...SERVICE_CATEGORIES.map(({ displayName }) => displayName),
    ...listProviders(context).map(({ name }) => name),
  ];
  const found = prefix ? names.filter((name) => ` ${name.toLowerCase()}`.includes(` ${prefix}`)) : [];
  return {
    prefix,
    suggestions: found.slice(0, MOST_SUGGESTIONS).map((label) => ({
      type: 'search',
      label,
      actionPath: `services/search?q=${encodeURIComponent(label)}`,
    })),
  };
}
