import type { View } from 'react-native';

/** Keyboards on phones move between the items by themselves. */
export const focusItem = (_list: View | null, _step?: 1 | -1): void => undefined;
