import { createContext, useContext } from 'react';
import type { FieldElement } from '@/kit/core/form/useFormFieldHelper';

type AssignRef = (name: string) => (element: FieldElement | null) => void;

/** Where the fields of the form tell where they stand. */
export const JobFormFieldsContext = createContext<AssignRef>(() => () => undefined);

export const useJobFormFields = () => useContext(JobFormFieldsContext);
