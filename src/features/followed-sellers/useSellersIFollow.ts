import { useState } from 'react';
import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import { useSharedList } from '@/frame/useSharedList';
import {
  GetFollowedSellerListingsDocument,
  type GetFollowedSellerListingsQueryVariables,
} from '@/graphql/generated/followed-sellers';
import { randomUUID } from '@/platform/device/random';

/** What the people whom the user follows have for sale, page by page. Each visit counts as a search of its own. */
export function useSellersIFollow({ includeBanner }: { includeBanner: boolean }) {
  const [searchId] = useState(randomUUID);
  const variables: GetFollowedSellerListingsQueryVariables = { includeBanner };
  const { data, ...list } = useSharedList(GetFollowedSellerListingsDocument, {
    variables,
    nextPage: ({ followedSellerListings }) =>
      followedSellerListings?.nextPageCursor
        ? { pageCursor: followedSellerListings.nextPageCursor }
        : undefined,
    headers: { [HEADER_USER_SEARCH_ID]: searchId },
  });
  const { feedItems, feedPresentation, searchData } = data?.followedSellerListings ?? {};
  return { ...list, feedItems, feedPresentation, searchData, initialLoad: !data && !list.error };
}
