import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import type { ListingInputV2 } from '@/graphql/generated/schema';
import { convertListingToDraft } from '../loading/listingToDraft';
import { toListingInput } from './toListingInput';

type Field = keyof ListingInputV2;

/** Fields that make sense only together; all others stand for themselves. */
const groups: readonly (readonly Field[])[] = [
  ['categoryId', 'categoryAttributes'],
  ['coverImageSquare', 'coverImageFullSize', 'additionalImages'],
  ['latitude', 'longitude', 'zipcode'],
  ['shippingEnabled', 'shippingParcelId', 'buyItNowEnabled', 'isHazardousMaterial', 'isQrCodeRequested'],
];

/**
 * Turns an edited draft into what the server is sent. All of a listing is sent with each change, and it may have been
 * changed on another phone meanwhile: what nobody has touched here stays as the server has it by now.
 */
export function useKeepOtherChanges() {
  const client = useApolloClient();
  const { preEditDraft } = useListingFlowState().flowState;
  // A change counts as made here from its first sending on: if the answer is lost, it may be taken back.
  const changedHere = useRef(new Set<Field>());

  return async (draft: ListingDraft): Promise<ListingInputV2> => {
    const input = toListingInput(draft);
    if (!preEditDraft) return input;
    const before = toListingInput(preEditDraft);
    const fields = Object.keys(input) as Field[];
    for (const field of fields) {
      if (JSON.stringify(input[field]) === JSON.stringify(before[field])) continue;
      for (const one of groups.find((group) => group.includes(field)) ?? [field])
        changedHere.current.add(one);
    }

    const { data } = await client.query({
      query: GET_LISTING_FOR_EDIT,
      variables: { listingId: draft.listingId },
      fetchPolicy: 'no-cache',
    });
    // The server itself says what it can't save.
    if (!data?.listing) return input;
    const latest = toListingInput({ ...preEditDraft, ...convertListingToDraft(data.listing, () => true) });
    const untouched = fields.filter((field) => !changedHere.current.has(field));
    return { ...input, ...Object.fromEntries(untouched.map((field) => [field, latest[field]])) };
  };
}
