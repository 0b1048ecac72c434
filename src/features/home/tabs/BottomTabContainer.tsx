import type { PropsWithChildren } from 'react';

export const BottomTabContainer = ({ children }: PropsWithChildren) => children;
