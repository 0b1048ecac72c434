import { createContext, useContext } from 'react';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import type { PostFlowViewModel } from './PostFlowViewModel';

export interface PostFlowCoordination {
  currentStep: PostFlowStep;
  screenIndex: number;
  isViewingFirstScreen: boolean;
  isViewingLastScreen: boolean;
  /** The listing is being sent. */
  isPosting: boolean;
  /** The server is asked for the category that fits the title. */
  isCategorizing: boolean;
  viewModels: readonly PostFlowViewModel[];
  currentViewModel?: PostFlowViewModel;
  /** Presses refused in a row; a step watches it to lead to what is missing. */
  validationsFailed: number;
  /** Answers whether the press was accepted. */
  handleFooterButtonClicked: () => boolean;
  /** Ends a posting that still waits for its photos. */
  cancelPosting: () => void;
  exitPostFlow: () => void;
  restartPostFlow: () => void;
}

export const PostFlowCoordinatorContext = createContext<PostFlowCoordination>({
  currentStep: PostFlowStep.Photo,
  screenIndex: 0,
  isViewingFirstScreen: false,
  isViewingLastScreen: false,
  isPosting: false,
  isCategorizing: false,
  viewModels: [],
  validationsFailed: 0,
  handleFooterButtonClicked: () => true,
  cancelPosting: () => {},
  exitPostFlow: () => {},
  restartPostFlow: () => {},
});

export const usePostFlowCoordination = () => useContext(PostFlowCoordinatorContext);
