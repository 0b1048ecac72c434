import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Arrow keys don't exist on phones. */
export const useArrowKeys = (_list: RefObject<View | null>): void => undefined;
