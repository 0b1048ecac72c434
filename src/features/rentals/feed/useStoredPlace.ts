import { useState } from 'react';
import { selectRentalsSearchLocation } from '@/state/slices/rentals';
import { useAppSelector } from '@/state/store';
import { useSearchLocation } from '@/state/useSearchLocation';
import { hasPlace, toPlace } from './rentalsFeed';

/**
 * The place of the last search for rentals, or else that of all searches, as it was when the feed opened or first
 * heard of one.
 */
export function useStoredPlace() {
  const lastSearch = useAppSelector(selectRentalsSearchLocation);
  const [searchLocation] = useSearchLocation();
  const isComplete = lastSearch && Object.values(lastSearch).every(Boolean);
  return useFirstPlace(isComplete ? lastSearch : toPlace(searchLocation));
}

/** The place that people have given for all searches since the feed opened. */
export function useGivenPlace() {
  const [searchLocation] = useSearchLocation();
  const [atOpening] = useState(searchLocation);
  return useFirstPlace(searchLocation === atOpening ? undefined : toPlace(searchLocation));
}

/** The first place that is known. Later ones leave the feed where it is. */
function useFirstPlace(current: ReturnType<typeof toPlace>) {
  const [place, setPlace] = useState<typeof current>();
  if (!place && current && hasPlace(current)) setPlace(current);
  return place;
}
