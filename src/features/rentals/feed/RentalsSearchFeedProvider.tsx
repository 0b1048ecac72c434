import type { PropsWithChildren } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { SearchParams } from '@/domain/feed/searchParams';
import { LoadingScreen } from '@/frame/LazyScreen';
import { GetRentalsDocument } from '@/graphql/generated/rentals';
import { useRouteParams } from '@/navigation/useRouteParams';
import { FIRST_PAGE_PARAMS, hasPlace, rentalFeedPresentation } from './rentalsFeed';
import { useNamedPlace } from './useNamedPlace';
import { useGivenPlace, useStoredPlace } from './useStoredPlace';

/** The rentals around the place that the screen was opened with. Links can name it in words, or not at all. */
export function RentalsSearchFeedProvider({ children }: PropsWithChildren) {
  const params = useRouteParams<SearchParams>();
  const isComplete = hasPlace(params);
  const name = params.address || params.q || params.locationName;
  const named = useNamedPlace(isComplete ? undefined : name);
  const storedPlace = useStoredPlace();
  const givenPlace = useGivenPlace();
  if (named.isLookingUp) return <LoadingScreen />;
  // People are asked for another place if nobody knows that name, which is then no longer what they search for.
  const otherPlace = name ? givenPlace && { q: undefined, address: undefined, ...givenPlace } : storedPlace;
  const place = isComplete ? undefined : (named.place ?? otherPlace);
  return (
    <FeedProvider
      params={{ ...params, ...place, ...FIRST_PAGE_PARAMS }}
      query={{ document: GetRentalsDocument, options: { skip: !hasPlace({ ...params, ...place }) } }}
      feedContentType={FeedContentType.Rentals}
      feedPresentation={rentalFeedPresentation}
      cacheKeyPrefix="rentals"
      includeSharedFilterParams={false}
    >
      {children}
    </FeedProvider>
  );
}
