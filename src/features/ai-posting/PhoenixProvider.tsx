import type { PropsWithChildren } from 'react';
import { PaywallProvider } from '@/domain/purchase/PaywallProvider';
import { PurchasePostProvider } from '@/domain/purchase/PurchasePostProvider';
import { DEFAULT_DRAFT } from '@/domain/selling/draft/ListingDraft';
import { LDListingDraftContext, useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { usePhoenixPostFlow } from './PhoenixPostFlowContext';
import { PhoenixPostFlowProvider } from './PhoenixPostFlowProvider';

/** The fee of the post is that of the classic flow, which reads a draft. */
function PostFee({ children }: PropsWithChildren) {
  const { categoryId, location = {}, postflowSessionId } = usePhoenixPostFlow().item;
  const draft = { ...DEFAULT_DRAFT, postSessionId: postflowSessionId, categoryId, location };
  return (
    <LDListingDraftContext value={{ ...useListingDraft(), draft }}>
      <PaywallProvider>
        <PurchasePostProvider>{children}</PurchasePostProvider>
      </PaywallProvider>
    </LDListingDraftContext>
  );
}

/** State of one posting, which begins anew with each visit. */
export const PhoenixProvider = ({ children }: PropsWithChildren) => (
  <PhoenixPostFlowProvider>
    <PostFee>{children}</PostFee>
  </PhoenixPostFlowProvider>
);
