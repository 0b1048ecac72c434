import { type PropsWithChildren, useState } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { GetRentalsDocument } from '@/graphql/generated/rentals';
import { randomUUID } from '@/platform/device/random';
import { FIRST_PAGE_PARAMS, rentalFeedPresentation } from './rentalsFeed';
import { useStoredPlace } from './useStoredPlace';

/** The rentals around the place of the last search for rentals, or else around that of all searches. */
export function RentalsFeedProvider({ children }: PropsWithChildren) {
  const place = useStoredPlace();
  const [userSearchId] = useState(randomUUID);

  return (
    <FeedProvider
      params={{ userSearchId, query_source: 'rental_browse', ...FIRST_PAGE_PARAMS, ...place }}
      query={{ document: GetRentalsDocument, options: { skip: !place } }}
      feedContentType={FeedContentType.Rentals}
      feedPresentation={rentalFeedPresentation}
      cacheKeyPrefix="rentals"
      includeSharedFilterParams={false}
    >
      {children}
    </FeedProvider>
  );
}
