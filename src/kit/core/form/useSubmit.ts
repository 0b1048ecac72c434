import { useFormikContext } from 'formik';
import { logError } from '@/platform/debugLog';

/** The `submitForm` of each form that is being sent: all of a form's buttons and its return key share it. */
const running = new WeakSet<() => Promise<unknown>>();

/**
 * Submits the surrounding form; a press while it is being sent does nothing. Resolves with what the form's `onSubmit`
 * answers, or with nothing if the form was never sent.
 */
export function useSubmit<Answer = unknown>() {
  const { isSubmitting, ...form } = useFormikContext();
  const submitForm: () => Promise<Answer | undefined> = form.submitForm;
  return async (): Promise<Answer | undefined> => {
    // `isSubmitting` comes with the next drawing, a second press may come before it.
    if (isSubmitting || running.has(submitForm)) return undefined;
    running.add(submitForm);
    try {
      return await submitForm();
    } catch (error) {
      logError(error, 'form submit');
      return undefined;
    } finally {
      running.delete(submitForm);
    }
  };
}
