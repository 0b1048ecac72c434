import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { PostFlowDraftLoadingContext } from '../flow/PostFlowDraftLoadingContext';
import { type ListingSource, useLoadDraft } from './useLoadDraft';
import { useSellFasterListing } from './useSellFasterListing';

/** Fills the draft when the flow opens: with the unfinished post, or with the listing to change or to copy. */
export function PostFlowDraftLoadingProvider({ children, ...source }: PropsWithChildren<ListingSource>) {
  const state = useLoadDraft(source);
  const { draft, updateDraft } = useListingDraft();
  const { flowState } = useListingFlowState();
  useSellFasterListing(draft.listingId);

  const { toggleShippingOn } = source;
  const { shippability } = flowState;
  const switchShippingOn = useEffectEvent(() =>
    updateDraft({
      shippingEnabled: shippability?.allowShipping ?? undefined,
      buyItNowEnabled: draft.buyItNowEnabled || undefined,
      isQrCodeRequested: draft.isQrCodeRequested || undefined,
      isHazardousMaterial: draft.isHazardousMaterial || undefined,
    }),
  );
  // The server answers again after each change of category or place: by then shipping may have been switched off.
  const isSwitchedOn = useRef(!toggleShippingOn);
  useEffect(() => {
    if (isSwitchedOn.current || !shippability?.shippingEnabledByDefault) return;
    isSwitchedOn.current = true;
    switchShippingOn();
  }, [shippability]);

  return <PostFlowDraftLoadingContext value={state}>{children}</PostFlowDraftLoadingContext>;
}
