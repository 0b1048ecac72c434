import { use, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { FormFieldsContext } from './FormFieldsContext';

/** Makes an input known to its form, which moves the focus to it and on from it. */
export function useFormInput(name: string) {
  const form = use(FormFieldsContext);
  const inputRef = useRef<TextInput>(null);
  useEffect(() => form?.register(name, { focus: () => inputRef.current?.focus() }), [form, name]);
  return { inputRef, onSubmitEditing: () => form?.advanceFrom(name) };
}
