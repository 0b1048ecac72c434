import { createContext, useContext } from 'react';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import type { PostFlowViewModel } from './PostFlowViewModel';

export interface PostFlowNavigation {
  screenIndex: number;
  viewModels: readonly PostFlowViewModel[];
  currentStep: PostFlowStep;
  setCurrentStep: (step: PostFlowStep) => void;
}

export const PostFlowNavigationContext = createContext<PostFlowNavigation>({
  screenIndex: 0,
  viewModels: [],
  currentStep: PostFlowStep.Photo,
  setCurrentStep: () => {},
});

/** Where the seller stands in the posting. What leads into it is `usePostFlowNavigation`. */
export const usePostFlowSteps = () => useContext(PostFlowNavigationContext);
