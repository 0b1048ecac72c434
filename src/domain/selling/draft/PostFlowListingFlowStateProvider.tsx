import { type PropsWithChildren, useState } from 'react';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { LDListingFlowStateContext, type ListingFlowState } from './ListingFlowStateContext';

export function PostFlowListingFlowStateProvider({ children }: PropsWithChildren) {
  const [flowState, setFlowState] = useState<ListingFlowState>({});

  const updateFlowState = (changes: Partial<ListingFlowState>) =>
    setFlowState((latest) => ({ ...latest, ...changes }));

  const resetFlowState = () => {
    setFlowState({});
    LDPostFlowAnalyticsController.setIsEditing(false);
  };

  return (
    <LDListingFlowStateContext
      value={{ flowState, updateFlowState, asyncUpdateFlowState: updateFlowState, resetFlowState }}
    >
      {children}
    </LDListingFlowStateContext>
  );
}
