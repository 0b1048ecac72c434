import { type PropsWithChildren, type Ref, useImperativeHandle } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import { DISTANCE_FILTER_NAME } from '@/config/searchParameters';
import { FilterProvider } from '@/domain/filters/FilterProvider';
import { transformModularFiltersToFilters } from '@/domain/filters/transformModularFiltersToFilters';
import { type Feed, FeedContext, type FeedPresentation } from './FeedContext';
import type { SearchParams, SearchParamUpdates } from './searchParams';
import type { FeedTile } from './tiles';
import { type FeedDocument, useFeedQuery } from './useFeedQuery';
import { useFeedSearchParams } from './useFeedSearchParams';
import { useParseFeedProviderParams } from './useParseFeedProviderParams';

export interface FeedProviderProps extends PropsWithChildren {
  /** Compared by content: a new record with the same entries changes nothing. */
  params?: SearchParamUpdates;
  /** Another query than that of the item feeds. While it is skipped, the feed only holds its parameters. */
  query?: { document?: FeedDocument; options?: { skip?: boolean } };
  feedContentType?: FeedContentType;
  feedPresentation?: FeedPresentation;
  includeSharedFilterParams?: boolean;
  /** Rewrites the whole list of tiles, to leave some out or to put others between them. */
  feedTilesModifier?: (tiles: FeedTile[]) => FeedTile[];
  ref?: Ref<FeedHandle>;
}

export interface FeedHandle {
  searchParams: SearchParams;
}

/** Loads one feed and gives it to all below: see `useProvideFeed`. */
export function FeedProvider({
  params,
  query,
  feedContentType: givenContentType,
  feedPresentation = { columnCount: 3, showDetailsOnTiles: false },
  includeSharedFilterParams = true,
  feedTilesModifier,
  ref,
  children,
}: FeedProviderProps) {
  const parsed = useParseFeedProviderParams(params);
  const feedContentType = givenContentType ?? parsed.feedContentType;
  const { searchParams, updateSearchParams } = useFeedSearchParams({
    params: parsed.externalParams,
    feedContentType,
    includeSharedFilterParams,
  });
  const { answer, lastAnswer, error, ...request } = useFeedQuery({
    document: query?.document,
    skip: query?.options?.skip,
    searchParams,
    userSearchId: parsed.userSearchId,
  });

  const tiles = [...(answer?.looseTiles ?? [])];
  const filters = transformModularFiltersToFilters(lastAnswer?.filters);
  const feed: Feed = {
    ...request,
    feedTiles: feedTilesModifier ? feedTilesModifier(tiles) : tiles,
    modules: answer?.modules ? [...answer.modules] : undefined,
    feedError: error,
    updateSearchParams,
    searchParams,
    query: answer?.query?.originalQuery || parsed.searchKeywordFromParams,
    searchSessionId: answer?.analyticsData?.searchSessionId ?? undefined,
    feedContentType,
    feedPresentation,
    filters,
  };
  useImperativeHandle(ref, () => ({ searchParams }), [searchParams]);

  return (
    <FeedContext value={feed}>
      <FilterProvider filters={filters} treatFiltersAsDefaults={NEVER_SET_BY_PERSON}>
        {children}
      </FilterProvider>
    </FeedContext>
  );
}

const NEVER_SET_BY_PERSON = [DISTANCE_FILTER_NAME];
