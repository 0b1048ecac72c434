import { useNavigation } from '@react-navigation/native';
import { useRefetchOnNews } from '@/domain/shipping/useRefetchOnNews';
import { useSharedList } from '@/frame/useSharedList';
import {
  FetchMyListingsDataDocument,
  type FetchMyListingsDataQueryVariables,
} from '@/graphql/generated/my-listings';
import type { SearchParam } from '@/graphql/generated/schema';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';

/**
 * The seller's listings, page by page. A choice of filters that was shown before is there at once, while the server is
 * asked again.
 */
export function useListingPages(filters: SearchParam[], isPaused: boolean) {
  const variables: FetchMyListingsDataQueryVariables = { filters };
  const { data, ...list } = useSharedList(FetchMyListingsDataDocument, {
    variables,
    nextPage: ({ myListingsData }) =>
      myListingsData?.nextPageCursor ? { nextPageCursor: myListingsData.nextPageCursor } : undefined,
    isSeparate: true,
    isPaused,
  });
  const navigation = useNavigation();
  // What was sold meanwhile says so at once, but not while its row is being chosen.
  useRefetchOnNews(
    useStableCallback(() => {
      if (!isPaused && navigation.isFocused()) void list.refetch();
    }),
  );
  return { ...list, data: data?.myListingsData };
}
