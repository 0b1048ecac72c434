import type { ReactElement } from 'react';

/** Screen readers on phones follow the navigation by themselves. */
export const ScreenFocus = ({ children }: { children: ReactElement }) => children;
