import type { PropsWithChildren } from 'react';

/** In a browser the gesture system comes along with the first screen that has gestures, and needs no root. */
export const GestureRoot = ({ children }: PropsWithChildren) => children;
