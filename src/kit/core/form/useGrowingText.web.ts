import { type RefObject, useLayoutEffect } from 'react';
import type { TextInputInstance } from 'react-native';

const growing = { minWidth: 0, fieldSizing: 'content' };

const growsByItself = globalThis.CSS?.supports?.('field-sizing', 'content') ?? false;

/** Makes a field of several lines as high as its text, as on phones. */
export function useGrowingText(entry: RefObject<TextInputInstance | null>, text: string) {
  useLayoutEffect(() => {
    const element: unknown = entry.current;
    if (growsByItself || !(element instanceof HTMLTextAreaElement)) return;
    element.style.height = '0';
    element.style.height = `${element.scrollHeight}px`;
  }, [entry, text]);
  return growing;
}
