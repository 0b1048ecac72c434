import type { View } from 'react-native';

/** A phone's own keyboard handling moves between the items. */
export const focusItem = (_list: View | null, _step?: 1 | -1): void => undefined;
