import { useGetSellingItemDiscussionsQuery } from '@/graphql/generated/handwritten/selling';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { logError } from '@/platform/debugLog';

/** Who has written about a listing, the latest first. */
export function useGetSellingDiscussions(itemId: string | null | undefined, listingId: string) {
  const data = { itemId: itemId ?? undefined, listingId };
  const query = useGetSellingItemDiscussionsQuery({
    variables: { data },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const page = query.data?.sellerDiscussionsPaged;
  const { run: fetchMore } = useSingleAction(async () => {
    if (!page?.next) return;
    const { before, after } = page.next;
    try {
      await query.fetchMore({ variables: { data: { ...data, before, after } } });
    } catch (error) {
      logError(error, 'Selling discussions');
      LDCommonNavs.presentError({ error });
    }
  });
  return {
    discussions: page?.discussions ?? undefined,
    hasNextPage: Boolean(page?.next),
    loading: query.loading,
    /** Why there are none to show. */
    error: page ? undefined : query.error,
    networkStatus: query.networkStatus,
    fetchMore,
    refetch: () => query.refetch().catch(() => undefined),
  };
}

export type SellingDiscussion = NonNullable<
  ReturnType<typeof useGetSellingDiscussions>['discussions']
>[number];
