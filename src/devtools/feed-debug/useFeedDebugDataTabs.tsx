import type { ReactNode } from 'react';
import { calculateDataDistribution } from '@/domain/feed/debug/distributions';
import { Text } from '@/kit/core/Text';
import {
  type DataDistribution,
  type LoadedListingEntry,
  selectAffinities,
  selectFeedTileListingIds,
  selectLastViewedListingIds,
  selectLoadedListingData,
  selectLocationNames,
  selectModules,
  selectNumberOfPagesFetched,
  selectPrices,
  selectRankingStats,
  selectSelectedUserId,
  selectShippingFlags,
  selectShouldFetchFeedDebugInformation,
  selectTileTypes,
  setSelectedUserId,
} from '@/state/slices/feedDebug';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AttributesSelector } from './AttributesSelector';
import type { DebugDataSortType } from './compareAnnotatedData';
import type { DebugDataTab } from './DebugDataTab';
import { DebugModules } from './DebugModules';
import { EnableFetchDebugData } from './EnableFetchDebugData';
import { LastViewedItems } from './last-viewed/LastViewedItems';
import {
  categoryPredicate,
  datePostedPredicate,
  distancePredicate,
  userPredicate,
} from './listingPredicates';
import { RankingMetadata } from './RankingMetadata';

/** All that is known of the feed under the sheet. */
export function useFeedDebugDataTabs(): DebugDataTab[] {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(selectShouldFetchFeedDebugInformation);
  const rankingStats = useAppSelector(selectRankingStats);
  const modules = useAppSelector(selectModules);
  const tileTypes = useAppSelector(selectTileTypes);
  const shippingFlags = useAppSelector(selectShippingFlags);
  const locationNames = useAppSelector(selectLocationNames);
  const prices = useAppSelector(selectPrices);
  const affinities = useAppSelector(selectAffinities);
  const lastViewedListingIds = useAppSelector(selectLastViewedListingIds);
  const feedTileListingIds = useAppSelector(selectFeedTileListingIds);
  const loadedListings = Object.values(useAppSelector(selectLoadedListingData));
  const selectedUserId = useAppSelector(selectSelectedUserId);
  const pageCount = useAppSelector(selectNumberOfPagesFetched);

  const debugView = (displayName: string, view: ReactNode, hasNoData = false): DebugDataTab => ({
    displayName,
    customUI: isFetching ? view : <EnableFetchDebugData />,
    hasNoData,
  });
  const ofTiles = (
    displayName: string,
    data: DataDistribution | undefined,
    sortType: DebugDataSortType,
  ): DebugDataTab[] => (data ? [{ displayName, distribution: { data, sortType } }] : []);
  const ofListings = (
    displayName: string,
    predicate: Parameters<typeof calculateDataDistribution<LoadedListingEntry>>[1],
    sortType: DebugDataSortType,
  ): DebugDataTab => ({
    displayName,
    distribution: {
      data: calculateDataDistribution(loadedListings, predicate),
      sortType,
      requiresAdditionalData: true,
    },
    hasNoData: feedTileListingIds.length === 0,
  });

  return [
    debugView('Metadata', <RankingMetadata />, rankingStats.length === 0),
    debugView('Modules', <DebugModules />, modules.length === 0),
    ...ofTiles('TileTypes', tileTypes, 'Value'),
    ...ofTiles('Shipping', shippingFlags, 'Value'),
    ...ofTiles('LocationName', locationNames, 'Value'),
    ...ofTiles('Price', prices, 'Key'),
    ...ofTiles('Affinities', affinities, 'Value').map((tab) =>
      isFetching ? tab : debugView(tab.displayName, null),
    ),
    debugView('Attributes', <AttributesSelector />),
    debugView('LVIs', <LastViewedItems />, lastViewedListingIds.length === 0),
    ofListings('Distance', distancePredicate, 'Key'),
    ofListings('Age', datePostedPredicate, 'Key'),
    ofListings('Category', categoryPredicate, 'Value'),
    {
      ...ofListings('Users', userPredicate, 'Value'),
      onItemPress: ({ title }) => dispatch(setSelectedUserId(title === selectedUserId ? undefined : title)),
      selectedDataTitle: selectedUserId,
    },
    { displayName: 'PagesFetched', customUI: <Text>{`Number of pages fetched: ${pageCount}`}</Text> },
  ];
}
