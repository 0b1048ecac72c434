import { type PropsWithChildren, type Ref, useImperativeHandle } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import { ALWAYS_DEFAULT_FILTERS } from '@/domain/filters/appliedFilters';
import { FilterProvider } from '@/domain/filters/FilterProvider';
import { selectDelivery } from '@/domain/filters/selectDelivery';
import { transformModularFiltersToFilters } from '@/domain/filters/transformModularFiltersToFilters';
import { useOnSessionStateChangeHandler } from '@/state/session/sessionChanges';
import { hasFeedDebugTools, LazyFeedDebugReport } from './debug/FeedDebugTools';
import { type Feed, FeedContext, type FeedPresentation } from './FeedContext';
import { getSearchKeyword, type SearchParams, type SearchParamUpdates } from './searchParams';
import type { FeedTile } from './tiles';
import { useFeedProviderCacheEviction } from './useFeedProviderCacheEviction';
import { type CategoryInfoOption, useFeedProviderCategoryInfo } from './useFeedProviderCategoryInfo';
import { useFeedProviderFeedPresentation } from './useFeedProviderFeedPresentation';
import { useFeedProviderSearchSuggestion } from './useFeedProviderSearchSuggestion';
import { type FeedDocument, useFeedQuery } from './useFeedQuery';
import { useFeedSearchParams } from './useFeedSearchParams';
import { useParseFeedProviderParams } from './useParseFeedProviderParams';
import { useReloadOldFeed } from './useReloadOldFeed';

type FeedTilesModifier = (tiles: readonly FeedTile[]) => readonly FeedTile[];

export interface FeedProviderProps extends PropsWithChildren {
  /** Search parameters, compared by content: a new record with the same entries changes nothing. */
  params?: SearchParamUpdates;
  /** The query, if not that of the item feeds. While it's skipped, the feed only holds its parameters. */
  query?: { document?: FeedDocument; options?: { skip?: boolean } };
  feedContentType?: FeedContentType;
  feedPresentation?: FeedPresentation;
  categoryInfo?: CategoryInfoOption;
  /** Shared filters: whether distance and delivery are those of the other feeds of this kind. */
  includeSharedFilterParams?: boolean;
  /** Cache key: the feed's field in the cache, emptied once no screen shows it any more. */
  cacheKeyPrefix?: string;
  /** Rewrites the whole list of tiles, to leave some out or to put others between them. */
  feedTilesModifier?: FeedTilesModifier;
  refetchOnSessionChange?: boolean;
  ref?: Ref<FeedHandle>;
}

/** The part of a feed that can be read from outside of it. */
export interface FeedHandle {
  searchParams: SearchParams;
}

const NO_TILES: readonly FeedTile[] = [];

/** Modified tiles: the list keeps its identity while neither the tiles nor the modifier change. */
const useModifiedTiles = (tiles: readonly FeedTile[], modify: FeedTilesModifier | undefined) =>
  modify ? modify(tiles) : tiles;

/** Loads one feed and gives it to all below, who read it with `useProvideFeed`. */
export function FeedProvider({
  params,
  query,
  feedContentType: givenContentType,
  feedPresentation: initialFeedPresentation,
  categoryInfo: initialCategoryInfo,
  includeSharedFilterParams = true,
  cacheKeyPrefix,
  feedTilesModifier,
  refetchOnSessionChange = false,
  ref,
  children,
}: FeedProviderProps) {
  const { externalParams, userSearchId, refreshToken, ...parsed } = useParseFeedProviderParams(params);
  const feedContentType = givenContentType ?? parsed.feedContentType;
  const { searchParams, chosenDelivery, updateSearchParams, enforceSearchParams } = useFeedSearchParams({
    params: externalParams,
    searchId: userSearchId,
    feedContentType,
    includeSharedFilterParams,
  });
  const { answer, lastAnswer, error, pageCount, reloadPages, ...request } = useFeedQuery({
    document: query?.document,
    skip: query?.options?.skip,
    searchParams,
    userSearchId,
    refreshToken,
  });
  const feedPresentation = useFeedProviderFeedPresentation({
    feedAdditions: answer?.feedAdditions,
    feedContentType,
    initialFeedPresentation,
    searchParams,
  });
  const categoryInfo = useFeedProviderCategoryInfo({
    initialCategoryInfo,
    categoryInfo: lastAnswer?.categoryInfo,
    searchParams,
    feedContentType,
  });
  const searchSuggestion = useFeedProviderSearchSuggestion({ query: answer?.query });
  useFeedProviderCacheEviction(cacheKeyPrefix);
  useOnSessionStateChangeHandler({
    handler: () => void reloadPages(),
    skip: !refetchOnSessionChange,
  });
  useReloadOldFeed(answer !== undefined && !request.loading && !error, reloadPages);
  useImperativeHandle(ref, () => ({ searchParams }), [searchParams]);

  const feedTiles = useModifiedTiles(answer?.looseTiles ?? NO_TILES, feedTilesModifier);
  const filters = selectDelivery(transformModularFiltersToFilters(lastAnswer?.filters), chosenDelivery);
  const feed: Feed = {
    ...request,
    feedTiles,
    modules: answer?.modules ?? undefined,
    feedError: error,
    updateSearchParams,
    enforceSearchParams,
    searchParams,
    query: answer?.query?.originalQuery || getSearchKeyword(searchParams),
    searchSessionId: answer?.analyticsData?.searchSessionId ?? undefined,
    feedContentType,
    feedPresentation,
    categoryInfo,
    searchSuggestion,
    searchAlertId: answer?.searchAlert?.alertId ?? undefined,
    searchAlertCount: answer?.searchAlert?.alertCount ?? undefined,
    filters,
  };

  return (
    <FeedContext value={feed}>
      <FilterProvider filters={filters} treatFiltersAsDefaults={ALWAYS_DEFAULT_FILTERS}>
        {children}
        {hasFeedDebugTools && (
          <LazyFeedDebugReport
            feedTiles={feedTiles}
            searchSessionId={feed.searchSessionId}
            debugInformation={answer?.debugInformation}
            pageCount={pageCount}
          />
        )}
      </FilterProvider>
    </FeedContext>
  );
}
