import { useEffect, useEffectEvent } from 'react';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedErrorState } from '@/domain/feed/FeedErrorState';
import { useFeedContentContainerStyle } from '@/domain/feed/useFeedContentContainerStyle';
import { Box } from '@/kit/core/Box';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { hasPlace } from '../feed/rentalsFeed';
import type { Rental } from '../Rental';
import { MapFeedView } from './MapFeedView';
import { RentalMapTile } from './RentalMapTile';
import { getMarkerId, type MapFeedMarker, transformRentalToMarker } from './transformRentalToMarker';
import { useShowNoResultsInTheAreaToast } from './useShowNoResultsInTheAreaToast';

export interface RentalsMapProps {
  selectedRental: Rental | undefined;
  onSelect: (rental: Rental | undefined) => void;
  /** How the page of a home learns where people came from. */
  querySource: string;
}

/** Height of the button below the tile, which leads back to the list. */
const BELOW_TILE = 80;

/** The homes of the surrounding feed on the map, and the one that was chosen there. */
export function RentalsMap({ selectedRental, onSelect, querySource }: RentalsMapProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { paddingTop, paddingBottom } = useFeedContentContainerStyle();
  const { feedTiles, feedError, loading, searchParams, searchSessionId } = useProvideFeed();
  const { showNoResultsToast } = useShowNoResultsInTheAreaToast();

  // A filter can have removed the home since.
  const shownRental = feedTiles.some((tile) => 'rental' in tile && tile.rental?.id === selectedRental?.id)
    ? selectedRental
    : undefined;
  const markers = new Map<string, MapFeedMarker>();
  for (const tile of feedTiles) {
    const marker = 'rental' in tile && tile.rental && transformRentalToMarker(tile.rental, onSelect);
    if (marker && !markers.has(marker.id)) markers.set(marker.id, marker);
  }

  const hasNoResults = !loading && searchSessionId !== undefined && feedTiles.length === 0;
  const announceNoResults = useEffectEvent(showNoResultsToast);
  useEffect(() => {
    if (hasNoResults) announceNoResults();
  }, [hasNoResults]);

  if (!hasPlace(searchParams)) return null;
  if (feedError && feedTiles.length === 0) {
    return (
      <Box cx={[styles.root, styles.centred, { paddingTop, paddingBottom }]}>
        <FeedErrorState error={feedError} />
      </Box>
    );
  }
  return (
    <Box cx={[styles.root, { paddingTop }]}>
      <MapFeedView
        markers={[...markers.values()]}
        selectedMarkerId={shownRental && getMarkerId(shownRental)}
        center={{ latitude: Number(searchParams.latitude), longitude: Number(searchParams.longitude) }}
        onMapPress={() => onSelect(undefined)}
        testId="RentalMap"
      />
      {loading && <Spinner cx={[styles.spinner, { top: paddingTop + spacing(2) }]} />}
      {shownRental && (
        <Box cx={[styles.tile, { bottom: paddingBottom + BELOW_TILE }]}>
          <RentalMapTile rental={shownRental} querySource={querySource} />
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flex: 1 },
  centred: { justifyContent: 'center' },
  spinner: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  tile: { position: 'absolute', left: spacing(2), right: spacing(2) },
}));
