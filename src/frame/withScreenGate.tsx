import type { ComponentType } from 'react';

/** The screen for those who are in its experiment. Others see nothing, and nothing is loaded for them. */
export const withScreenGate =
  <Props extends object>(Screen: ComponentType<Props>, useGate: () => boolean) =>
  (props: Props) =>
    useGate() ? <Screen {...props} /> : null;
