import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import { EmptyStateWrapper } from '@/domain/feed/EmptyStateWrapper';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedGrid, type FeedGridCells } from '@/domain/feed/FeedGrid';
import type { FeedGridHandle } from '@/domain/feed/useFeedList';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { RentalFeedLoader } from './RentalFeedLoader';
import { RentalFeedCell } from './RentalFeedTile';
import { hasPlace } from './rentalsFeed';
import { rentalsFeedMessages as messages } from './rentalsFeed.messages';
import { useAppliedFilters } from './useAppliedFilters';

const cells: FeedGridCells = { [ModularFeedTileType.Rental]: RentalFeedCell };

/** The homes of the surrounding feed, one below the other. */
export function RentalFeed({ gridRef }: { gridRef?: Ref<FeedGridHandle> }) {
  const { formatMessage } = useIntl();
  const { searchParams, searchSessionId } = useProvideFeed();
  const filtersApplied = useAppliedFilters();
  const { trackRentalTileImpression } = useRentalsAnalytics();
  if (!hasPlace(searchParams)) return null;
  return (
    <FeedGrid
      cells={cells}
      gridRef={gridRef}
      loadingState={<RentalFeedLoader />}
      emptyState={
        <EmptyStateWrapper
          description={formatMessage(messages.emptyDescription)}
          testId="RentalsFeedEmptyState"
        />
      }
      onTileSeen={(tile, position) => {
        if ('rental' in tile && tile.rental)
          trackRentalTileImpression({ rental: tile.rental, position, searchSessionId, filtersApplied });
      }}
      testId="RentalFeed"
    />
  );
}
