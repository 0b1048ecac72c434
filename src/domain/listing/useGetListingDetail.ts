import type { TypedDocumentNode } from '@apollo/client';
import { isItemId } from '@/data/ids';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import {
  GetListingDetailByItemIdDocument,
  type GetListingDetailByItemIdQueryVariables,
  GetListingDetailByListingIdDocument,
  type GetListingDetailByListingIdQuery,
  type GetListingDetailByListingIdQueryVariables,
} from '@/graphql/generated/listing-detail';
import type { DeviceLocationInput } from '@/graphql/generated/schema';
import { type QueryOptions, useDocumentQuery } from '@/graphql/hooks';

type Variables = GetListingDetailByItemIdQueryVariables | GetListingDetailByListingIdQueryVariables;

/** Listing queries: both answer alike, each to its own kind of id. */
type ListingDocument = TypedDocumentNode<GetListingDetailByListingIdQuery, Variables>;

export function getQueryAndVariablesForListingDetail(
  id: string | number,
  isLoggedIn: boolean,
  deviceLocation?: DeviceLocationInput,
) {
  const viewer = { isLoggedIn, deviceLocation };
  if (!isItemId(id)) {
    const listingId = String(id);
    const query = GetListingDetailByListingIdDocument as ListingDocument;
    return { isItemId: false, itemId: undefined, listingId, query, variables: { ...viewer, listingId } };
  }
  const itemId = Number(id);
  return {
    isItemId: true,
    itemId,
    listingId: undefined,
    query: GetListingDetailByItemIdDocument as ListingDocument,
    variables: { ...viewer, itemId, vehicleHistoryExperiment: 'vinaudit_1' },
  };
}

/** One item by either of its ids, with what follows from its record. */
export function useGetListingDetail(
  id: string | number,
  isLoggedIn: boolean,
  deviceLocation?: DeviceLocationInput,
  options?: QueryOptions<GetListingDetailByListingIdQuery, Variables>,
) {
  const asked = getQueryAndVariablesForListingDetail(id, isLoggedIn, deviceLocation);
  const result = useDocumentQuery(asked.query, { variables: asked.variables, skip: !id, ...options });
  const listing = transformListingDetail(result.data?.listing);
  return {
    data: result.data && { ...result.data, listing },
    loading: result.loading,
    networkStatus: result.networkStatus,
    variables: result.variables,
    error: result.error,
    async refetch(variables?: Partial<Variables>) {
      const answer = await result.refetch(variables);
      return {
        ...answer,
        data: answer.data && { ...answer.data, listing: transformListingDetail(answer.data.listing) },
      };
    },
    isItemId: asked.isItemId,
    itemId: listing ? Number(listing.id) : asked.itemId,
    listingId: listing?.listingId ?? asked.listingId,
  };
}
