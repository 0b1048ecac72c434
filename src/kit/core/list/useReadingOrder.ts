import type { LayoutChangeEvent } from 'react-native';

const ignore = (_event: LayoutChangeEvent) => undefined;

/** Phones read the screen from top to bottom, whatever order its views are in. */
export const useReadingOrder = (_data: unknown) => ignore;
