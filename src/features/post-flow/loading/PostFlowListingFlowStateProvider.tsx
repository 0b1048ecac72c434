import { type PropsWithChildren, useState } from 'react';
import {
  LDListingFlowStateContext,
  type ListingFlowState,
  type PostingKind,
} from '@/domain/selling/draft/ListingFlowStateContext';

export function PostFlowListingFlowStateProvider({
  kind,
  children,
}: PropsWithChildren<{ kind: PostingKind }>) {
  const [flowState, setFlowState] = useState<ListingFlowState>({ kind });
  const updateFlowState = (changes: Partial<ListingFlowState>) =>
    setFlowState((latest) => ({ ...latest, ...changes }));

  return (
    <LDListingFlowStateContext value={{ flowState, updateFlowState }}>{children}</LDListingFlowStateContext>
  );
}
