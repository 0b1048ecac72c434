import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { GetListingItemForFeedDebugMenuDocument } from '@/graphql/generated/feed-debug';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import {
  selectFeedTileListingIds,
  selectPromotedListingIds,
  selectShippingListingIds,
  selectTileTypes,
  setLoadedListingData,
} from '@/state/slices/feedDebug';
import { useAppDispatch, useAppSelector } from '@/state/store';
import type { DebugDataSortType } from './compareAnnotatedData';
import type { DebugDataTab } from './DebugDataTab';
import {
  loadedListingsMessage,
  feedDebugMessages as messages,
  sortMessage,
  totalTilesMessage,
} from './feedDebug.messages';
import { useFetchListingsFromIds } from './useFetchListingsFromIds';

const LOADING_INCREMENT = 100;

interface DebugListingDataLoaderProps {
  tab: DebugDataTab;
  sortType: DebugDataSortType | undefined;
  onSort: (sortType: DebugDataSortType) => void;
}

/** The order and the size of a distribution, and what it counts. It stays drawn: listings load on while tabs change. */
export function DebugListingDataLoader({ tab, sortType, onSort }: DebugListingDataLoaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { loadedCount, loading, loadNext } = useFetchListingsFromFeedTiles();
  const { counts } = useAppSelector(selectTileTypes) ?? {};
  const total = [ModularFeedTileType.Listing, ModularFeedTileType.Ad_1P]
    .map((type) => counts?.[type]?.value ?? 0)
    .reduce((sum, count) => sum + count);
  if (!tab.distribution) return null;
  const { data, requiresAdditionalData } = tab.distribution;
  return (
    <Box cx={styles.root}>
      {requiresAdditionalData && loadedCount !== total && (
        <Button variant="flat" size="small" loading={loading} onClick={loadNext}>
          {formatMessage(messages.loadMore)}
        </Button>
      )}
      <Box cx={styles.row}>
        {sortType && (
          <ButtonBase onClick={() => onSort(sortType === 'Key' ? 'Value' : 'Key')}>
            <Text variant="tertiaryBody2" cx={styles.sort}>
              {formatMessage(sortMessage, { sortType })}
            </Text>
          </ButtonBase>
        )}
        {requiresAdditionalData ? (
          <Text variant="tertiaryBody2" color={loadedCount === total ? 'link' : 'error'}>
            {formatMessage(loadedListingsMessage, {
              loadedListingCount: loadedCount,
              totalListingCount: total,
            })}
          </Text>
        ) : (
          <Text variant="tertiaryBody2">{formatMessage(totalTilesMessage, { tiles: data.total })}</Text>
        )}
      </Box>
    </Box>
  );
}

/** The feed's own tiles know little of their listings. */
function useFetchListingsFromFeedTiles() {
  const dispatch = useAppDispatch();
  const listingIds = useAppSelector(selectFeedTileListingIds);
  const promoted = useAppSelector(selectPromotedListingIds);
  const shipped = useAppSelector(selectShippingListingIds);
  const { listings, ...fetcher } = useFetchListingsFromIds({
    listingIds,
    document: GetListingItemForFeedDebugMenuDocument,
    fetchIncrement: LOADING_INCREMENT,
  });
  useEffect(() => {
    const entries = Object.entries(listings).map(([id, listing]) => [
      id,
      { isPromoted: promoted.includes(id), shippingLabeled: shipped.includes(id), listing },
    ]);
    if (entries.length > 0) dispatch(setLoadedListingData(Object.fromEntries(entries)));
  }, [listings, promoted, shipped, dispatch]);
  return fetcher;
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1), paddingVertical: spacing(1) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  sort: { textDecorationLine: 'underline' },
}));
