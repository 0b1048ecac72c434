import { createContext, useContext } from 'react';
import type { FieldElement } from '@/kit/core/form/useFormFieldHelper';

type AssignRef = (name: string) => (element: FieldElement | null) => void;

/** Elements of the job form's fields, by name, to find the one with a mistake. */
export const JobFormFieldsContext = createContext<AssignRef>(() => () => undefined);

export const useJobFormFields = () => useContext(JobFormFieldsContext);
