import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { PostFlowDraftLoadingContext } from '../flow/PostFlowDraftLoadingContext';
import { type DraftSource, useLoadDraft } from './useLoadDraft';
import { useSellFasterListing } from './useSellFasterListing';

export type PostFlowDraftLoadingProps = DraftSource & {
  /** Switches shipping on as soon as the server proposes it. */
  toggleShippingOn?: boolean;
};

/** Fills the draft when the flow opens: with the unfinished post, or with the listing to change or to copy. */
export function PostFlowDraftLoadingProvider({
  toggleShippingOn,
  children,
  ...source
}: PropsWithChildren<PostFlowDraftLoadingProps>) {
  const state = useLoadDraft(source);
  const { draft, asyncUpdateDraft } = useListingDraft();
  const { flowState } = useListingFlowState();
  useSellFasterListing(source.isSellAnotherFlow ? undefined : draft.listingId);

  const { shippability } = flowState;
  const switchShippingOn = useEffectEvent(() =>
    asyncUpdateDraft({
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
