import type { LayoutChangeEvent } from 'react-native';

const ignore = (_event: LayoutChangeEvent) => undefined;

/** Reading order needs no care on phones, which read the screen from top to bottom. */
export const useReadingOrder = (_data: unknown) => ignore;
