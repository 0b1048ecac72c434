import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { LDAnimationCurve, LDAnimationType } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import type { PostFlowValidationKey } from '../flow/PostFlowViewModel';
import { usePostFlowValidators } from './usePostFlowValidators';

type ValidationResults = Partial<Record<PostFlowValidationKey, string>>;

const ValidationContext = createContext<{
  results: ValidationResults;
  setResults: (change: (latest: ValidationResults) => ValidationResults) => void;
}>({ results: {}, setResults: () => {} });

/** Errors of the draft, so that each field shows its own. */
export function PostFlowInputValidationProvider({ children }: PropsWithChildren) {
  const [results, setResults] = useState<ValidationResults>({});
  return <ValidationContext value={{ results, setResults }}>{children}</ValidationContext>;
}

const animateErrors = () =>
  LDLayoutAnimation.configureNext(LDAnimationType.Simple, LDAnimationCurve.Standard);

export function usePostFlowInputValidationResult(key: PostFlowValidationKey) {
  const { results, setResults } = useContext(ValidationContext);
  return {
    validationErrorText: results[key],
    clearValidationError: () => {
      if (!results[key]) return;
      animateErrors();
      setResults((latest) => ({ ...latest, [key]: undefined }));
    },
  };
}

/** Checks the draft by these rules and shows what they find. */
export function useNextButtonValidationForKeys(keys: readonly PostFlowValidationKey[]) {
  const { setResults } = useContext(ValidationContext);
  const { draft } = useListingDraft();
  const { validators } = usePostFlowValidators();
  return {
    runValidators: () => {
      const found = Object.fromEntries(keys.map((key) => [key, validators[key](draft)]));
      animateErrors();
      setResults((latest) => ({ ...latest, ...found }));
      return { atLeastOneValidatorFailed: Object.values(found).some(Boolean) };
    },
  };
}
