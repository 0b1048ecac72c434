import type { ApolloClient, DefaultContext } from '@apollo/client';
import { isItemId } from '@/data/ids';
import {
  MY_OFFERS_LISTING_DASHBOARD_DATA,
  MY_OFFERS_LISTING_DASHBOARD_DATA_ITEM_ID,
} from '@/graphql/generated/listing-dashboard';

/** Own listing by either of its ids, for what isn't a component. */
export async function getMySellingListing(
  id: string | number,
  client: ApolloClient,
  context?: DefaultContext,
) {
  const options = { context, fetchPolicy: 'network-only', errorPolicy: 'all' } as const;
  if (isItemId(id)) {
    const { data, error } = await client.query({
      ...options,
      query: MY_OFFERS_LISTING_DASHBOARD_DATA_ITEM_ID,
      variables: { listingId: Number(id) },
    });
    return { loading: false, error, data: data?.fetchListingDashboardData ?? undefined };
  }
  const { data, error } = await client.query({
    ...options,
    query: MY_OFFERS_LISTING_DASHBOARD_DATA,
    variables: { listingId: String(id) },
  });
  return { loading: false, error, data: data?.listingDashboardData ?? undefined };
}
