import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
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
  useEffect(() => {
    if (toggleShippingOn && shippability?.shippingEnabledByDefault) switchShippingOn();
  }, [toggleShippingOn, shippability]);

  return <PostFlowDraftLoadingContext value={state}>{children}</PostFlowDraftLoadingContext>;
}
