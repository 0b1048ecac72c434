import type { PropsWithChildren } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { SearchParams } from '@/domain/feed/searchParams';
import { GetRentalsDocument } from '@/graphql/generated/rentals';
import { useRouteParams } from '@/navigation/useRouteParams';
import { FIRST_PAGE_PARAMS, hasPlace, rentalFeedPresentation } from './rentalsFeed';
import { useStoredPlace } from './useStoredPlace';

/** The rentals around the place that the screen was opened with. Links can come without one. */
export function RentalsSearchFeedProvider({ children }: PropsWithChildren) {
  const params = useRouteParams<SearchParams>();
  const storedPlace = useStoredPlace();
  const place = hasPlace(params) ? undefined : storedPlace;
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
