import type { PropsWithChildren } from 'react';

export const PhotoSelectionProvider = ({ children }: PropsWithChildren) => children;
