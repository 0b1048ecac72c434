import { useState } from 'react';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { usePresentError } from '@/frame/usePresentError';
import { usePostFlowSteps } from '../flow/PostFlowNavigationContext';
import { useNextButtonValidationForKeys } from './PostFlowInputValidationProvider';

/** Whether the step on the screen may be left. */
export function useStepCheck() {
  const { viewModels, screenIndex, currentStep } = usePostFlowSteps();
  const { runValidators } = useNextButtonValidationForKeys(viewModels[screenIndex]?.validationKeys ?? []);
  const { categoryTaxonomy, fetchCategoryTaxonomy } = useCategoryTaxonomy();
  const [validationsFailed, setValidationsFailed] = useState(0);
  const presentError = usePresentError();

  function isPassed() {
    if (currentStep === PostFlowStep.Review) return true;
    if (currentStep === PostFlowStep.Details && !categoryTaxonomy) {
      // Categories can't be checked before their tree is loaded.
      fetchCategoryTaxonomy().catch((error) => presentError({ error }));
      return false;
    }
    const { atLeastOneValidatorFailed } = runValidators();
    setValidationsFailed((count) => (atLeastOneValidatorFailed ? count + 1 : 0));
    return !atLeastOneValidatorFailed;
  }

  return { isPassed, validationsFailed };
}
