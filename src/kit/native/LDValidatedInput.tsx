import { LDInput, type LDInputProps } from './LDInput';
import { useValidated } from './validation/useValidated';
import type { Validator } from './validation/validators';

export interface LDValidatedInputProps extends LDInputProps {
  validators?: readonly Validator[];
  validateOnChange?: boolean;
  /** Gets the message for each change, null for a valid text. */
  validatedOnChangeAction?: (message: string | null) => void;
}

/** The caller's own `error` comes before those of the validators. */
export function LDValidatedInput({
  validators,
  validateOnChange = false,
  validatedOnChangeAction,
  error,
  textChangeHandler,
  ...props
}: LDValidatedInputProps) {
  const validated = useValidated(validators);

  const validate = async (text: string) => {
    const message = await validated.validate(text);
    validatedOnChangeAction?.(message);
  };

  return (
    <LDInput
      {...props}
      error={error || validated.error || undefined}
      textChangeHandler={(text) => {
        if (validateOnChange) validate(text);
        textChangeHandler?.(text);
      }}
    />
  );
}
