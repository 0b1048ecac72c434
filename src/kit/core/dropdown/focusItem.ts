import type { ViewInstance } from 'react-native';

/** Keyboards on phones move between the items by themselves. */
export const focusItem = (_list: ViewInstance | null, _step?: 1 | -1): void => undefined;
