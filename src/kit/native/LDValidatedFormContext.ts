import { createContext } from 'react';
import type { Validator } from './validation/validators';

/** The messages of the fields that were refused, by role. */
export type FormErrors = Readonly<Record<string, string>>;

export interface ValidatedForm {
  /** What stands in each field, by its role: "email". */
  value: Readonly<Record<string, string>>;
  validators: Readonly<Record<string, readonly Validator[]>>;
  error: FormErrors;
  onChangeValue: (role: string, text: string) => void;
  /** Checks every field, shows what is wrong and resolves with it. */
  onSubmit: () => Promise<FormErrors>;
}

export const LDValidatedFormContext = createContext<ValidatedForm>({
  value: {},
  validators: {},
  error: {},
  onChangeValue: () => undefined,
  onSubmit: async () => ({}),
});

export const hasErrors = (errors: FormErrors) => Object.keys(errors).length > 0;
