import type { ReactNode } from 'react';
import { Collapse } from '@/kit/core/content/Collapse';

interface LDVerticalRevealViewProps {
  renderChildren: boolean;
  children: ReactNode;
}

/** Unrolls what it holds, and rolls it up again. */
export const LDVerticalRevealView = ({ renderChildren, children }: LDVerticalRevealViewProps) => (
  <Collapse in={renderChildren}>{children}</Collapse>
);
