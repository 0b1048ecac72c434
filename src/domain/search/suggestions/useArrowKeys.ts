import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no arrow keys. */
export const useArrowKeys = (_list: RefObject<View | null>): void => undefined;
