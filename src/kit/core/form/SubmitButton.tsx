import { useFormikContext } from 'formik';
import { Button, type ButtonProps } from '../Button';
import { useSubmit } from './useSubmit';

/** Submits the surrounding form, and shows while it is being sent. `onClick` is for what a press does besides. */
export function SubmitButton({ onClick, ...props }: ButtonProps) {
  const { isSubmitting } = useFormikContext();
  const submit = useSubmit();
  return (
    <Button
      variant="primary"
      size="large"
      loading={isSubmitting}
      onClick={(event) => {
        submit();
        onClick?.(event);
      }}
      {...props}
    />
  );
}
