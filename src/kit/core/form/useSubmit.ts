import { useFormikContext } from 'formik';
import { logError } from '@/platform/debugLog';

/** Submits the surrounding form; a press while it is being sent does nothing. */
export function useSubmit() {
  const { isSubmitting, submitForm } = useFormikContext();
  return () => {
    if (isSubmitting) return;
    submitForm().catch((error) => logError(error, 'form submit'));
  };
}
