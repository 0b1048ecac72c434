import { useContext, useEffect, useEffectEvent } from 'react';
import { LDMaskedInput, type LDMaskedInputProps } from './LDMaskedInput';
import { LDValidatedFormContext } from './LDValidatedFormContext';

interface LDValidatedMaskedInputProps extends LDMaskedInputProps {
  /** Names the field within its form: "phone". */
  role: string;
}

/** A masked field of the surrounding form, which gets the text without its mask. */
export function LDValidatedMaskedInput({
  role,
  text = '',
  textChangeHandler,
  error,
  ...props
}: LDValidatedMaskedInputProps) {
  const form = useContext(LDValidatedFormContext);

  const takeText = useEffectEvent((given: string) => form.onChangeValue(role, given));
  useEffect(() => takeText(text), [text]);

  return (
    <LDMaskedInput
      {...props}
      text={form.value[role]}
      textChangeHandler={(changed) => {
        textChangeHandler?.(changed);
        form.onChangeValue(role, changed);
      }}
      error={form.error[role] || error}
    />
  );
}
