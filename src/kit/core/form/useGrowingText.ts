import type { RefObject } from 'react';
import type { TextInput, TextStyle } from 'react-native';

/** Growing fields need no care on phones: a field of several lines grows with its text by itself. */
export const useGrowingText = (_entry: RefObject<TextInput | null>, _text: string): TextStyle | undefined =>
  undefined;
