import { useSharedList } from '@/frame/useSharedList';
import type { SellerDiscussionsInput } from '@/graphql/generated/schema';
import { GET_SELLING_ITEM_DISCUSSIONS } from '@/graphql/generated/selling';

/** Who has written about a listing, the latest first. Asked anew each time the seller comes back from a chat. */
export function useGetSellingDiscussions(itemId: string | null | undefined, listingId: string) {
  const data: SellerDiscussionsInput = { itemId: itemId ?? undefined, listingId };
  const list = useSharedList(GET_SELLING_ITEM_DISCUSSIONS, { variables: { data } });
  const page = list.data?.sellerDiscussionsPaged;
  const next = page?.next;
  return {
    discussions: page?.discussions ?? undefined,
    /** Why there are none to show. */
    error: list.error,
    hasNextPage: Boolean(next),
    refreshing: list.isRefreshing,
    refetch: list.refresh,
    fetchMore: async () => {
      if (!next) return;
      const { before, after, earliest, latest } = next;
      await list.loadMore({ data: { ...data, before, after, earliest, latest } });
    },
  };
}
