import type { ApolloClient } from '@apollo/client';
import { SAVED_LISTS_WITH_LISTING_ID_STATUS } from '@/graphql/generated/saved-lists';
import { writeSavedState } from './writeSavedState';

/** Asks the server in how many lists a listing is by now, and shows it. */
export async function countListsHolding(client: ApolloClient, listingId: string): Promise<number> {
  const { data } = await client.query({
    query: SAVED_LISTS_WITH_LISTING_ID_STATUS,
    variables: { listingId },
    fetchPolicy: 'network-only',
  });
  const count = data?.savedListsWithListingIdStatus?.filter(({ itemSaved }) => itemSaved).length;
  if (count === undefined) throw new Error('The answer holds no lists');
  writeSavedState(client.cache, listingId, count > 0);
  return count;
}
