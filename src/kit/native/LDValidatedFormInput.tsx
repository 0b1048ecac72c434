import { useContext, useEffect, useEffectEvent } from 'react';
import { hasErrors, LDValidatedFormContext } from './LDValidatedFormContext';
import { LDValidatedInput, type LDValidatedInputProps } from './LDValidatedInput';

interface LDValidatedFormInputProps extends Omit<LDValidatedInputProps, 'validators'> {
  /** Names the field within its form: "email". */
  role: string;
}

/** A field of the surrounding form. On the last one the keyboard's "done" checks them all. */
export function LDValidatedFormInput({
  role,
  text = '',
  textChangeHandler,
  error,
  returnKeyType,
  onSubmitEditing,
  ...props
}: LDValidatedFormInputProps) {
  const form = useContext(LDValidatedFormContext);

  const takeText = useEffectEvent((given: string) => form.onChangeValue(role, given));
  useEffect(() => takeText(text), [text]);

  const submit: LDValidatedInputProps['onSubmitEditing'] = async (event) => {
    if (!hasErrors(await form.onSubmit())) onSubmitEditing?.(event);
  };

  return (
    <LDValidatedInput
      {...props}
      text={form.value[role] ?? text}
      textChangeHandler={(changed) => {
        textChangeHandler?.(changed);
        form.onChangeValue(role, changed);
      }}
      validators={form.validators[role]}
      error={form.error[role] || error}
      returnKeyType={returnKeyType}
      onSubmitEditing={returnKeyType === 'done' ? submit : onSubmitEditing}
    />
  );
}
