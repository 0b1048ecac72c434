import { useField, useFormikContext } from 'formik';

/** Whether a field's error is to be shown now: after a submit, or earlier where the field asks for it. */
export function useFieldHasError(name: string, validateOnBlur = false, validateOnChange = false) {
  const [, { error, touched, value, initialValue }] = useField(name);
  const { submitCount } = useFormikContext();
  const isDue =
    submitCount > 0 || (validateOnBlur && touched) || (validateOnChange && value !== initialValue);
  return Boolean(error) && isDue;
}
