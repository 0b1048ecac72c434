import {
  getStateFromPath as getStandardState,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { NotificationPreferenceActionPath } from '../routes/account';
import { MessagesActionPath, NotificationsActionPath, ShippingActionPath } from '../routes/messages';
import { RateUserActionPath } from '../routes/people';
import { BrowseActionPath, FeedActionPath, FeedRoute } from '../routes/search';
import { MyListingsActionPath } from '../routes/selling';
import { LDUrlUtilities } from '../url/LDUrlUtilities';
import { compilePathPattern, type PathPattern } from '../url/pathPattern';
import { Url } from '../url/Url';
import type { AddressBook } from './AddressBook';
import { keepKnownParams } from './keepKnownParams';
import {
  getAcceptDeclineOfferDeepLinkingState,
  getDiscussionDeepLinkingState,
  getNotificationsDeepLinkingState,
  getQuestionDeepLinkingState,
} from './predeterminedStates';
import { searchFeedHandler } from './searchFeedHandler';

type PathMapEntry<Value> = { pattern: PathPattern; value: Value };

const pathMap = <Value>(entries: Record<string, Value>): PathMapEntry<Value>[] =>
  Object.entries(entries).map(([path, value]) => ({ pattern: compilePathPattern(path), value }));

/** The entry for a path, with its parameters: those of the path over those of its query. */
function lookUp<Value>(map: PathMapEntry<Value>[], path: string) {
  const { pathname, queryParams } = LDUrlUtilities.urlFromString(path);
  for (const { pattern, value } of map) {
    const pathParams = pattern.test(pathname);
    if (pathParams) return { value, pathParams, query: queryParams };
  }
  return undefined;
}

/** Older and other paths, and the one that each stands for. */
const ALTERNATE_PATH_MAP = pathMap({
  'item/:listingId/buyers': RateUserActionPath.RateTransaction,
  'item/:listingId/rate-transaction': RateUserActionPath.RateTransaction,
  'item/myoffers/archived': MyListingsActionPath.MyListings,
  'rate/order/:orderId': 'rate/transaction/:orderId',
  'search/searchalerts/:aid': FeedActionPath.SearchAlertFeed,
  [NotificationPreferenceActionPath.PreferenceCenterAlt]: NotificationPreferenceActionPath.PreferenceCenter,
  'recommended-jobs': BrowseActionPath.RecommendedItemsFeed,
});

/** Paths that open several screens on top of each other. */
const PREDETERMINED_STATE_PATH_MAP = pathMap({
  [NotificationsActionPath.Notifications]: getNotificationsDeepLinkingState,
  [MessagesActionPath.Discussion]: getDiscussionDeepLinkingState,
  [MessagesActionPath.Chat]: getDiscussionDeepLinkingState,
  [MessagesActionPath.Question]: getQuestionDeepLinkingState,
  [ShippingActionPath.AcceptDeclineOfferByItemId]: getAcceptDeclineOfferDeepLinkingState,
  [ShippingActionPath.AcceptDeclineOfferByListingId]: getAcceptDeclineOfferDeepLinkingState,
});

/** Paths without a screen of their own: the query decides where they lead. */
const VIRTUAL_PATH_MAP = pathMap({
  [FeedActionPath.SearchFeed]: searchFeedHandler,
  [FeedRoute.SearchFeed]: searchFeedHandler,
  'rootdrawerstack/hometabs/searchstack/search': searchFeedHandler,
  'hometabs/searchstack/search': searchFeedHandler,
});

/** Paths that lead to a screen without standing in the address book. */
export const mappedPaths: readonly string[] = [
  ALTERNATE_PATH_MAP,
  PREDETERMINED_STATE_PATH_MAP,
  VIRTUAL_PATH_MAP,
].flatMap((map) => map.map(({ pattern }) => pattern.path));

export function getStateFromPath(
  path: string,
  addresses: AddressBook,
): PartialState<NavigationState> | undefined {
  const alternate = lookUp(ALTERNATE_PATH_MAP, path);
  const primaryPath = alternate
    ? // Query parameters may be segments of the other path.
      Url.create(
        Url.reverse(alternate.value, { ...alternate.query, ...alternate.pathParams }),
        alternate.query,
      )
    : path;
  const state = stateOfPrimaryPath(primaryPath, addresses);
  return state && keepKnownParams(state, addresses);
}

function stateOfPrimaryPath(path: string, addresses: AddressBook) {
  const predetermined = lookUp(PREDETERMINED_STATE_PATH_MAP, path);
  if (predetermined) return predetermined.value({ ...predetermined.query, ...predetermined.pathParams });

  const virtual = lookUp(VIRTUAL_PATH_MAP, path);
  return getStandardState(
    virtual ? virtual.value({ query: path.replace(/^[^?]*\??/, '') }) : path,
    addresses.config,
  );
}
