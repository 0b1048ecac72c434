import { type PropsWithChildren, useState } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { hasCoordinates, type LocationDetails } from '@/domain/location/LocationDetails';
import { GetRentalsDocument } from '@/graphql/generated/rentals';
import { randomUUID } from '@/platform/random';
import { selectRentalsSearchLocation } from '@/state/slices/rentals';
import { useAppSelector } from '@/state/store';
import { useSearchLocation } from '@/state/useSearchLocation';
import { FIRST_PAGE_PARAMS, hasPlace, rentalFeedPresentation } from './rentalsFeed';

const toPlace = (location: LocationDetails = {}) =>
  hasCoordinates(location)
    ? {
        latitude: String(location.lat),
        longitude: String(location.lon),
        locationName: location.locationName || location.zipcode,
      }
    : undefined;

/** The rentals around the place of the last search for rentals, or else around that of all searches. */
export function RentalsFeedProvider({ children }: PropsWithChildren) {
  const lastSearch = useAppSelector(selectRentalsSearchLocation);
  const [searchLocation] = useSearchLocation();
  const place = toPlace(searchLocation);
  const [params, setParams] = useState(() => ({
    userSearchId: randomUUID(),
    query_source: 'rental_browse',
    ...FIRST_PAGE_PARAMS,
    ...place,
    ...(lastSearch && Object.values(lastSearch).every(Boolean) && lastSearch),
  }));
  const isPlaced = hasPlace(params);
  // Somebody has just said where to look. Later changes leave the feed where it is.
  if (!isPlaced && place && hasPlace(place)) setParams({ ...params, ...place });

  return (
    <FeedProvider
      params={params}
      query={{ document: GetRentalsDocument, options: { skip: !isPlaced } }}
      feedContentType={FeedContentType.Rentals}
      feedPresentation={rentalFeedPresentation}
      cacheKeyPrefix="rentals"
      includeSharedFilterParams={false}
    >
      {children}
    </FeedProvider>
  );
}
