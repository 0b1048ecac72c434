import type { ApolloClient } from '@apollo/client';
import type { GetListingDetailByListingIdQuery } from '@/graphql/generated/listing-detail';
import type { DeviceLocationInput } from '@/graphql/generated/schema';
import { getQueryAndVariablesForListingDetail } from './useGetListingDetail';

type Options = Omit<ApolloClient.QueryOptions<GetListingDetailByListingIdQuery>, 'query' | 'variables'>;

/** Asks once for an item by either of its ids. */
export function getListingDetail(
  client: ApolloClient,
  id: string | number,
  isLoggedIn: boolean,
  deviceLocation?: DeviceLocationInput,
  options?: Options,
) {
  const { query, variables } = getQueryAndVariablesForListingDetail(id, isLoggedIn, deviceLocation);
  return client.query({ query, variables, ...options });
}
