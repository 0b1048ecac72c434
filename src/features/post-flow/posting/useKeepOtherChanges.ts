import { useApolloClient } from '@apollo/client/react';
import { useMergeChanges } from '@/data/useMergeChanges';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import type { ListingInputV2 } from '@/graphql/generated/schema';
import { convertListingToDraft } from '../loading/listingToDraft';
import { toListingInput } from './toListingInput';

const groups: readonly (readonly (keyof ListingInputV2)[])[] = [
  ['categoryId', 'categoryAttributes'],
  ['coverImageSquare', 'coverImageFullSize', 'additionalImages'],
  ['latitude', 'longitude', 'zipcode'],
  ['shippingEnabled', 'shippingParcelId', 'buyItNowEnabled', 'isHazardousMaterial', 'isQrCodeRequested'],
];

/** The step with the details adds empty attributes and puts all in its own order, also if nobody changes anything there. */
const describeAttributes = ({ categoryAttributes }: ListingInputV2) =>
  (categoryAttributes ?? [])
    .filter(({ attributeValue }) => attributeValue.length > 0)
    .map((attribute) => JSON.stringify([attribute.attributeName, attribute.attributeValue]))
    .sort()
    .join();

/** Turns an edited draft into what the server is sent, without undoing what another phone has changed meanwhile. */
export function useKeepOtherChanges() {
  const client = useApolloClient();
  const { preEditDraft } = useListingFlowState().flowState;
  const mergeChanges = useMergeChanges<ListingInputV2>(groups);

  return async (draft: ListingDraft): Promise<ListingInputV2> => {
    const input = toListingInput(draft);
    if (!preEditDraft) return input;
    const { data } = await client.query({
      query: GET_LISTING_FOR_EDIT,
      variables: { listingId: draft.listingId },
      fetchPolicy: 'no-cache',
    });
    // The server itself says what it can't save.
    if (!data?.listing) return input;

    const loaded = toListingInput(preEditDraft);
    const hasSameAttributes = describeAttributes(input) === describeAttributes(loaded);
    return mergeChanges({
      loaded: hasSameAttributes ? { ...loaded, categoryAttributes: input.categoryAttributes } : loaded,
      typed: input,
      latest: toListingInput({ ...preEditDraft, ...convertListingToDraft(data.listing, () => true) }),
    });
  };
}
