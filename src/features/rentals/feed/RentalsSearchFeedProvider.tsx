import type { PropsWithChildren } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { SearchParams } from '@/domain/feed/searchParams';
import { GetRentalsDocument } from '@/graphql/generated/rentals';
import { useRouteParams } from '@/navigation/useRouteParams';
import { FIRST_PAGE_PARAMS, hasPlace, rentalFeedPresentation } from './rentalsFeed';

/** The rentals around the place that the screen was opened with. */
export function RentalsSearchFeedProvider({ children }: PropsWithChildren) {
  const params = useRouteParams<SearchParams>();
  return (
    <FeedProvider
      params={{ ...params, ...FIRST_PAGE_PARAMS }}
      query={{ document: GetRentalsDocument, options: { skip: !hasPlace(params) } }}
      feedContentType={FeedContentType.Rentals}
      feedPresentation={rentalFeedPresentation}
      cacheKeyPrefix="rentals"
      includeSharedFilterParams={false}
    >
      {children}
    </FeedProvider>
  );
}
