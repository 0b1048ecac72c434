import type { Ref } from 'react';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { FeedGridHandle } from '@/domain/feed/useFeedList';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { MapFeedViewType } from '@/state/slices/rentals';
import { RentalsMap, type RentalsMapProps } from '../map/RentalsMap';
import { MapFeedViewToggleButton } from './MapFeedViewToggleButton';
import { RentalFeed } from './RentalFeed';
import { RentalsPlaceQuestion } from './RentalsPlaceQuestion';
import { hasPlace } from './rentalsFeed';
import { useRentalsFeedView } from './useRentalsFeedView';

interface RentalsListOrMapProps extends RentalsMapProps {
  gridRef?: Ref<FeedGridHandle>;
  onToggle?: () => void;
}

/** The homes of the surrounding feed as people like to see them, once it is known where to look. */
export function RentalsListOrMap({ gridRef, onToggle, ...map }: RentalsListOrMapProps) {
  const { searchParams, updateSearchParams } = useProvideFeed();
  const { expandHeader } = useScrollAwayContext();
  const { feedViewSelected, toggleFeedView } = useRentalsFeedView();

  function toggleView() {
    onToggle?.();
    // A map can't be scrolled to bring it back.
    expandHeader();
    updateSearchParams({ view_click_origin: toggleFeedView() });
  }

  if (!hasPlace(searchParams)) return <RentalsPlaceQuestion />;
  return (
    <>
      {feedViewSelected === MapFeedViewType.LIST ? <RentalFeed gridRef={gridRef} /> : <RentalsMap {...map} />}
      <MapFeedViewToggleButton
        feedView={feedViewSelected}
        onClick={toggleView}
        testId="RentalFloatingActionButton"
      />
    </>
  );
}
