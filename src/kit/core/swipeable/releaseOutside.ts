import type { ViewProps } from 'react-native';

/** A phone takes a press back by itself when the finger leaves the row. */
export const releaseOutside: ViewProps = {};
