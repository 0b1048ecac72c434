import { Children } from 'react';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';
import { baseMargin } from './theme/useMargin';

export interface LDMarginProps extends LDLayoutContainerProps {
  /** Margin on all four sides, in base margins; a side's own step wins. */
  marginStep?: number;
  marginTopStep?: number;
  marginBottomStep?: number;
  marginLeftStep?: number;
  marginRightStep?: number;
  /** Keeps the box where it has nothing in it. */
  allowNoChildren?: boolean;
}

/** Keeps its children away from its edges. */
export function LDMargin({
  marginStep = 0,
  marginTopStep = marginStep,
  marginBottomStep = marginStep,
  marginLeftStep = marginStep,
  marginRightStep = marginStep,
  allowNoChildren = false,
  ...props
}: LDMarginProps) {
  if (!allowNoChildren && Children.toArray(props.children).length === 0) return null;
  const insets = {
    paddingTop: marginTopStep * baseMargin,
    paddingBottom: marginBottomStep * baseMargin,
    paddingLeft: marginLeftStep * baseMargin,
    paddingRight: marginRightStep * baseMargin,
  };
  return <LDFlex {...props} cx={insets} />;
}
