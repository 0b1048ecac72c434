import type { RefObject } from 'react';
import type { TextInputInstance, TextStyle } from 'react-native';

/** Growing fields need no care on phones: a field of several lines grows with its text by itself. */
export const useGrowingText = (
  _entry: RefObject<TextInputInstance | null>,
  _text: string,
): TextStyle | undefined => undefined;
