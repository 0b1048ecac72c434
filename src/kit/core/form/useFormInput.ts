import { type Ref, use, useEffect } from 'react';
import type { TextInputInstance } from 'react-native';
import { useForwardRef } from '../hooks/useForwardRef';
import { FormFieldsContext } from './FormFieldsContext';

/** Makes an input known to its form, which moves the focus to it and on from it. */
export function useFormInput(name: string, callersRef?: Ref<TextInputInstance>) {
  const form = use(FormFieldsContext);
  const inputRef = useForwardRef(callersRef);
  useEffect(() => form?.register(name, { focus: () => inputRef.current?.focus() }), [form, name, inputRef]);
  return { inputRef, onSubmitEditing: () => form?.advanceFrom(name) };
}
