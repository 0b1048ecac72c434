import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Arrow keys don't exist on phones. */
export const useArrowKeys = (_list: RefObject<ViewInstance | null>): void => undefined;
