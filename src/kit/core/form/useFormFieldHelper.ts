import { type FormikProps, type FormikValues, getIn } from 'formik';
import { useRef, useState } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';

/** The view of a field, or its input. */
export type FieldElement = Pick<ViewInstance, 'measureLayout'> & {
  focus?: () => void;
  isFocused?: () => boolean;
};

/** Labels stand above their inputs, and only the inputs are measured. */
const SPACE_ABOVE = 56;

interface FieldOrders {
  /** Field names in the order in which the keyboard goes through them. */
  fieldOrder: readonly string[];
  /** Field names in the order in which mistakes are looked for, with those that the keyboard passes over. */
  scrollOrder?: readonly string[];
}

/**
 * For long forms in a scroll view that hold more than text fields. Fields are taken in the order of `fieldOrder`,
 * or as they registered where it is empty.
 */
export function useFormFieldHelper<Values extends FormikValues>({
  fieldOrder,
  scrollOrder = fieldOrder,
}: FieldOrders) {
  const formRef = useRef<FormikProps<Values>>(null);
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const [inputRefs] = useState(() => new Map<string, FieldElement>());
  const inOrder = (order: readonly string[]) => (order.length > 0 ? order : [...inputRefs.keys()]);

  const assignRef = (name: string) => (element: FieldElement | null) => {
    if (element) inputRefs.set(name, element);
    else inputRefs.delete(name);
  };

  /** Errors aren't known yet right after a press on the button: the form is checked anew. */
  const scrollToFirstInvalidField = async () => {
    const errors = await formRef.current?.validateForm();
    const name = inOrder(scrollOrder).find((field) => getIn(errors, field) && inputRefs.has(field));
    const content = scrollViewRef.current?.getInnerViewRef();
    if (!name || !content) return;
    inputRefs.get(name)?.measureLayout(content, (_x, y) => {
      scrollViewRef.current?.scrollTo({ y: Math.max(0, y - SPACE_ABOVE), animated: true });
    });
  };

  const focusField = (direction: 'previous' | 'next') => {
    const names = inOrder(fieldOrder);
    const current = names.findIndex((name) => inputRefs.get(name)?.isFocused?.());
    const neighbour = names[current + (direction === 'next' ? 1 : -1)];
    if (neighbour) inputRefs.get(neighbour)?.focus?.();
  };

  return { assignRef, inputRefs, formRef, scrollViewRef, scrollToFirstInvalidField, focusField };
}
