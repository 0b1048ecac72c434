import type { ReactNode } from 'react';

interface FormElementProps {
  onSubmit: () => void;
  children: ReactNode;
}

/** Phones need no form element: they know by the fields themselves what can be filled in. */
export const FormElement = ({ children }: FormElementProps) => children;
