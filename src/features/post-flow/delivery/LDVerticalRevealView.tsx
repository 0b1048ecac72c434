import type { ReactNode } from 'react';
import { LDFlex } from '@/kit/native/LDFlex';

interface LDVerticalRevealViewProps {
  renderChildren: boolean;
  children: ReactNode;
}

/** Clips what it holds, so that the next layout animation unrolls and rolls it up. */
export const LDVerticalRevealView = ({ renderChildren, children }: LDVerticalRevealViewProps) => (
  <LDFlex direction="column" overflow="hidden">
    {renderChildren && children}
  </LDFlex>
);
