import type { ReactNode } from 'react';

export interface LDConditionalWrapperProps {
  condition: boolean;
  wrap: (children: ReactNode) => ReactNode;
  children: ReactNode;
}

export const LDConditionalWrapper = ({ condition, wrap, children }: LDConditionalWrapperProps) =>
  condition ? wrap(children) : children;
