import { createContext, useContext } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import type { Filter } from '@/domain/filters/filter';
import type { FeedQueryDecisionType } from '@/graphql/generated/schema';
import type { SearchParams, SearchParamUpdates } from './searchParams';
import type { FeedModule, FeedTile } from './tiles';

export interface FeedPresentation {
  columnCount: number;
  /** Tile details: title, price and place stand below the photo. */
  showDetailsOnTiles: boolean;
  /** Price badge: the price lies on the photo, as for the results of an image search. */
  priceBadgeEnabled?: boolean;
}

export interface FeedCategoryInfo {
  categoryId: string;
  categoryName: string;
  /** Forced category: the server narrowed a keyword search to it by itself. */
  isForcedCategory: boolean;
}

/** What became of a keyword that the server would write differently. */
export interface FeedSearchSuggestion {
  appliedQuery?: string;
  decisionType?: FeedQueryDecisionType;
  originalQuery?: string;
  suggestedQuery?: string;
}

export interface Feed {
  /** True while a request of this feed is running. */
  loading: boolean;
  /** Initial load: nothing of this feed is there yet. It's the first request, or one for something else. */
  initialLoad: boolean;
  /** Refreshing: the feed is loaded again while its tiles stay. */
  refreshing: boolean;
  /** A feed is on its way that begins at its top. After a sign-in it is loaded anew as well, but people keep their place. */
  beginsAnew: boolean;
  feedTiles: readonly FeedTile[];
  modules?: readonly FeedModule[];
  /** The error of the last request, be it for the first page or a further one. */
  feedError?: Error;
  /** End of the feed: false until an answer says so. */
  isEndOfFeedReached: boolean;
  /** Loads the feed from its first page, with the same parameters. Rejects when that fails. */
  refetch: () => Promise<unknown>;
  /** Loads the next page, one at a time; nothing happens at the end. Rejects when the page fails. */
  loadMore: () => Promise<unknown>;
  /** Searches again with the given entries changed; one without a value is removed. */
  updateSearchParams: (updates: SearchParamUpdates) => void;
  /** Enforced parameters outrank people's choices until it's called without any. Other feeds aren't told. */
  enforceSearchParams: (entries: SearchParamUpdates | undefined) => void;
  /** All search parameters of the feed, place included. */
  searchParams: SearchParams;
  /** The keyword; absent while browsing. */
  query?: string;
  searchSessionId?: string;
  feedContentType: FeedContentType;
  feedPresentation: FeedPresentation;
  categoryInfo?: FeedCategoryInfo;
  searchSuggestion?: FeedSearchSuggestion;
  searchAlertId?: string;
  searchAlertCount?: number;
  filters: Filter[];
}

export const FeedContext = createContext<Feed | null>(null);

/** The feed of the nearest `FeedProvider`. */
export function useProvideFeed(): Feed {
  const feed = useContext(FeedContext);
  if (!feed) throw new Error('useProvideFeed needs a FeedProvider above it');
  return feed;
}
