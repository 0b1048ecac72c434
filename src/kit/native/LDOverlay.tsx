import type { ReactNode } from 'react';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';
import { baseMargin } from './theme/useMargin';

export interface LDOverlayProps extends LDLayoutContainerProps {
  /** Distances from the parent's edges in base margins, negative beyond them. Without one an edge is free. */
  insetTopStep?: number;
  insetBottomStep?: number;
  insetLeftStep?: number;
  insetRightStep?: number;
  zIndex?: number;
  children: ReactNode;
}

const inset = (step: number | undefined) => step && step * baseMargin;

/** A layer over its parent. */
export const LDOverlay = ({
  insetTopStep,
  insetBottomStep,
  insetLeftStep,
  insetRightStep,
  zIndex = 1,
  ...props
}: LDOverlayProps) => (
  <LDFlex
    {...props}
    cx={{
      position: 'absolute',
      top: inset(insetTopStep),
      bottom: inset(insetBottomStep),
      left: inset(insetLeftStep),
      right: inset(insetRightStep),
      zIndex,
    }}
  />
);
