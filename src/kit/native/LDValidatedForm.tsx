import { type ReactNode, useState } from 'react';
import { type FormErrors, LDValidatedFormContext, type ValidatedForm } from './LDValidatedFormContext';
import { findError } from './validation/findError';

interface LDValidatedFormProps extends Pick<ValidatedForm, 'validators'> {
  children: ReactNode;
}

/** Ties fields and their button together: nothing is sent until every field passes. It draws no box of its own. */
export function LDValidatedForm({ validators, children }: LDValidatedFormProps) {
  const [value, setValue] = useState<ValidatedForm['value']>({});
  const [error, setError] = useState<FormErrors>({});

  /** Clears a field's error when its text changes. */
  function onChangeValue(role: string, text: string) {
    if (value[role] === text) return;
    setValue((current) => ({ ...current, [role]: text }));
    setError(({ [role]: _, ...others }) => others);
  }

  async function onSubmit() {
    const checks = Object.entries(validators).map(
      async ([role, list]) => [role, await findError(list, value[role])] as const,
    );
    const errors: Record<string, string> = {};
    for (const [role, message] of await Promise.all(checks)) {
      if (message !== null) errors[role] = message;
    }
    setError(errors);
    return errors;
  }

  return (
    <LDValidatedFormContext value={{ value, validators, error, onChangeValue, onSubmit }}>
      {children}
    </LDValidatedFormContext>
  );
}
