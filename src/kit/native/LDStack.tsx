import type { Cx } from '@/kit/core/theme/cx';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';
import { baseMargin } from './theme/useMargin';

export interface LDStackProps extends Omit<LDLayoutContainerProps, 'testID'> {
  direction: NonNullable<LDLayoutContainerProps['direction']>;
  /** The gap between neighbours, in base margins. What draws nothing leaves no gap. */
  childSeparationStep?: number;
  style?: Cx;
  baseTestID?: string;
}

export const LDStack = ({ childSeparationStep = 0, style, baseTestID, ...props }: LDStackProps) => (
  <LDFlex {...props} testID={baseTestID} cx={[{ gap: childSeparationStep * baseMargin }, style]} />
);
