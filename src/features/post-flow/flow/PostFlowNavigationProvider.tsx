import { type PropsWithChildren, useState } from 'react';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { PostFlowNavigationContext } from './PostFlowNavigationContext';
import { useGetPostFlowBaseScreenViewModels } from './useGetPostFlowBaseScreenViewModels';

/** Follows the step on the screen, also when the seller swipes back. */
export function PostFlowNavigationProvider({ children }: PropsWithChildren) {
  const [currentStep, setCurrentStep] = useState<PostFlowStep>(PostFlowStep.Photo);
  const viewModels = useGetPostFlowBaseScreenViewModels(currentStep);
  const screenIndex = Math.max(
    0,
    viewModels.findIndex(({ step }) => step === currentStep),
  );
  return (
    <PostFlowNavigationContext value={{ viewModels, screenIndex, currentStep, setCurrentStep }}>
      {children}
    </PostFlowNavigationContext>
  );
}
