import type { PropsWithChildren } from 'react';

export const AutosDataProvider = ({ children }: PropsWithChildren) => children;
