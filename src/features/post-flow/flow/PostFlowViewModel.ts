import type { ComponentType } from 'react';
import type { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';

export type PostFlowValidationKey =
  'photos' | 'title' | 'description' | 'category' | 'price' | 'location' | 'shippingParcel';

/** One step of posting. */
export interface PostFlowViewModel {
  step: PostFlowStep;
  route: string;
  component: ComponentType;
  bottomButtonTitle: (flowState: ListingFlowState) => string;
  navBarTitle: (flowState: ListingFlowState, draft: ListingDraft) => string;
  pageIndicatorTitle: string;
  /** Rules that must be met before the button below leads on. */
  validationKeys: readonly PostFlowValidationKey[];
  topLevelTestID: string;
  hideFromStepper?: boolean;
  shouldHideBackButton?: boolean;
  /** Whether swiping back works; absent leaves it to the stack. */
  navGestureEnabled?: boolean;
}
