import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '@/config/texts/translate';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { buildDefaultListingDraft } from '@/domain/selling/draft/buildDefaultListingDraft';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { GET_LISTING_FOR_EDIT } from '@/graphql/generated/listing-for-edit';
import { useHasLeft } from '@/navigation/useHasLeft';
import type { DraftLoadingState } from '../flow/PostFlowDraftLoadingContext';
import { postFlowMessages } from '../flow/postFlow.messages';
import { usePostFlowValidators } from '../validation/usePostFlowValidators';
import { autoSquareCrop } from './autoSquareCrop';
import {
  convertListingToDraft,
  partialDraftForSellingAnother,
  partialDraftForSellingAnotherCompleteData,
} from './listingToDraft';
import { openAtStep } from './openAtStep';
import { readStoredDraft } from './storedDraft';
import { usePhotoDirectory } from './usePhotoDirectory';

export interface ListingSource {
  /** The listing to change or to copy; either id is enough. */
  listingId?: string;
  itemId?: number;
  /** How many steps further than the first the change begins. */
  editAtStep?: number;
  /** Switches shipping on as soon as the server proposes it. */
  toggleShippingOn?: boolean;
}

/** A listing is shown by its square cover, which older ones lack. */
async function completeCover(
  draft: Partial<ListingDraft>,
  photoDirectory: string,
): Promise<Partial<ListingDraft>> {
  const { coverPhotoOriginal, coverPhotoSquare } = draft;
  if (!coverPhotoOriginal) throw new Error(translate(postFlowMessages.coverFailed));
  if (coverPhotoSquare) return draft;
  try {
    return { ...draft, coverPhotoSquare: await autoSquareCrop(coverPhotoOriginal, photoDirectory) };
  } catch (cause) {
    throw new Error(translate(postFlowMessages.coverFailed), { cause });
  }
}

/** Fills the draft once, when the flow opens. */
export function useLoadDraft({ listingId, itemId, editAtStep }: ListingSource) {
  const client = useApolloClient();
  const {
    draft: { postSessionId },
    updateDraft,
  } = useListingDraft();
  const {
    flowState: { kind },
    updateFlowState,
  } = useListingFlowState();
  const photoDirectory = usePhotoDirectory();
  const { isCategoryAllowed } = usePostFlowValidators();
  const {
    categoryTaxonomy,
    loading: isTreeLoading,
    error: treeError,
    fetchCategoryTaxonomy,
  } = useCategoryTaxonomy();
  const { user, loading: isUserLoading } = useCurrentUser();
  const hasLeft = useHasLeft();
  const [state, setState] = useState<DraftLoadingState>({ isLoadingItemToEdit: true });

  async function readListing(): Promise<Partial<ListingDraft>> {
    const { data } = await client.query({
      query: GET_LISTING_FOR_EDIT,
      variables: { listingId, itemId },
      fetchPolicy: 'no-cache',
    });
    const listing = data?.listing;
    if (!listing) throw new Error('The listing is gone');
    if (kind === 'edit') {
      return completeCover(convertListingToDraft(listing, isCategoryAllowed), photoDirectory);
    }
    return user?.userCapabilities?.canSellAnotherListing
      ? partialDraftForSellingAnotherCompleteData(listing)
      : partialDraftForSellingAnother(listing);
  }

  const load = useEffectEvent(async () => {
    try {
      // A stored draft that can't be read isn't worth an error: the seller begins anew.
      const draft = kind === 'new' ? await readStoredDraft().catch(() => undefined) : await readListing();
      // The session goes on: its first events have been reported already.
      const complete = { ...buildDefaultListingDraft(), postSessionId, ...draft };
      updateDraft(complete);
      if (kind === 'edit') {
        updateFlowState({ preEditCategoryId: draft?.categoryId, preEditDraft: complete });
      }
      setState({ isLoadingItemToEdit: false });
      if (kind === 'edit' && !hasLeft()) openAtStep(editAtStep);
    } catch (error) {
      setState({
        isLoadingItemToEdit: false,
        failedToLoadItemError: error instanceof Error ? error : new Error(String(error)),
      });
    }
  });

  // A listing's category is checked against the tree, and the user decides how much another one takes over.
  const canLoad = kind === 'new' || Boolean(categoryTaxonomy && !(kind === 'another' && isUserLoading));
  const [tries, setTries] = useState(0);
  if (canLoad && tries === 0) setTries(1);
  useEffect(() => {
    if (tries > 0) load();
  }, [tries]);

  function retry() {
    setState({ isLoadingItemToEdit: true });
    if (tries > 0) setTries(tries + 1);
    // What fails again shows as the tree's error.
    else fetchCategoryTaxonomy().catch(() => undefined);
  }
  const isTreeMissing = tries === 0 && !isTreeLoading && treeError;
  return {
    ...(isTreeMissing ? { isLoadingItemToEdit: false, failedToLoadItemError: treeError } : state),
    retry,
  };
}
