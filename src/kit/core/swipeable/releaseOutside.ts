import type { ViewProps } from 'react-native';

/** Releasing outside needs no care on phones: they take the press back when the finger leaves the row. */
export const releaseOutside: ViewProps = {};
