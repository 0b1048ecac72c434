import { useSharedList } from '@/frame/useSharedList';
import type { SellerDiscussionsInput } from '@/graphql/generated/schema';
import { GET_SELLING_ITEM_DISCUSSIONS } from '@/graphql/generated/selling';

/** Buyers who have written about a listing, the latest first. Loaded anew after each chat. */
export function useGetSellingDiscussions(itemId: string | null | undefined, listingId: string) {
  const data: SellerDiscussionsInput = { itemId: itemId ?? undefined, listingId };
  const list = useSharedList(GET_SELLING_ITEM_DISCUSSIONS, {
    variables: { data },
    nextPage: ({ sellerDiscussionsPaged }) => {
      if (!sellerDiscussionsPaged?.next) return undefined;
      const { before, after, earliest, latest } = sellerDiscussionsPaged.next;
      return { data: { ...data, before, after, earliest, latest } };
    },
  });
  return {
    discussions: list.data?.sellerDiscussionsPaged?.discussions ?? undefined,
    /** Error because of which there are no discussions to show. */
    error: list.error,
    hasNextPage: list.hasNextPage,
    refreshing: list.isRefreshing,
    refetch: list.refresh,
    fetchMore: list.loadMore,
  };
}
