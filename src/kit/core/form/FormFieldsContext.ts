import { createContext } from 'react';

export interface Focusable {
  focus: () => void;
}

/** The fields of the surrounding form, in the order in which they stand. */
export interface FormFields {
  register: (name: string, field: Focusable) => () => void;
  /** From a finished field to the next one; from the last one the form is submitted. */
  advanceFrom: (name: string) => void;
}

export const FormFieldsContext = createContext<FormFields | null>(null);
