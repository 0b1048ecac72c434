import { isItemId } from '@/data/ids';
import {
  useMyOffersListingDashboardDataByItemIdQuery,
  useMyOffersListingDashboardDataQuery,
} from '@/graphql/generated/listing-dashboard';

/** Own listing by either of its ids, and what it can be promoted with. */
export function useGetMySellingListing(id: string | number | null | undefined, enabled = true) {
  const isKnownAsItem = isItemId(id);
  const isAsked = enabled && Boolean(id);
  const byListingId = useMyOffersListingDashboardDataQuery({
    variables: { listingId: String(id) },
    skip: !isAsked || isKnownAsItem,
    fetchPolicy: 'network-only',
  });
  const byItemId = useMyOffersListingDashboardDataByItemIdQuery({
    variables: { listingId: Number(id) },
    skip: !isAsked || !isKnownAsItem,
    fetchPolicy: 'network-only',
  });
  const { loading, error, refetch } = isKnownAsItem ? byItemId : byListingId;
  const record = byListingId.data?.listingDashboardData ?? byItemId.data?.fetchListingDashboardData;
  return { loading, error, refetch, listing: record?.listing ?? undefined };
}
