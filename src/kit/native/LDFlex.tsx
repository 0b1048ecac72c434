import type { ReactNode } from 'react';
import type { DimensionValue, ViewStyle } from 'react-native';
import { Box } from '@/kit/core/Box';
import type { Cx } from '@/kit/core/theme/cx';
import { LDClickableWithoutFeedback } from './LDClickableWithoutFeedback';

/** What all boxes of the library take. */
export interface LDLayoutContainerProps {
  direction?: 'row' | 'column' | 'row-reverse';
  grow?: number;
  shrink?: number;
  basis?: ViewStyle['flexBasis'];
  width?: DimensionValue;
  height?: DimensionValue;
  maxWidth?: number;
  axisDistribution?: 'flex-start' | 'center' | 'flex-end' | 'space-between' | 'space-around';
  crossAxisDistribution?: 'flex-start' | 'center' | 'flex-end' | 'stretch';
  wrap?: 'wrap';
  overflow?: 'hidden' | 'scroll';
  /** Shows where the box is while a layout is worked on. */
  debugColor?: string;
  /** Makes the whole box one button, named by the texts in it. */
  touchUpInsideHandler?: () => void;
  testID?: string;
  children?: ReactNode;
}

export interface LDFlexProps extends LDLayoutContainerProps {
  cx?: Cx;
}

/** Places its children, side by side unless told otherwise. */
export function LDFlex({
  direction = 'row',
  grow,
  // A box that grows is meant to fill the room there is, not to push its neighbours out of it.
  shrink = grow ? 1 : undefined,
  basis,
  width,
  height,
  maxWidth,
  axisDistribution,
  crossAxisDistribution,
  wrap,
  overflow,
  debugColor,
  touchUpInsideHandler,
  testID,
  cx,
  children,
}: LDFlexProps) {
  const layout: ViewStyle = {
    flexDirection: direction,
    flexGrow: grow,
    flexShrink: shrink,
    flexBasis: basis,
    width,
    height,
    maxWidth,
    justifyContent: axisDistribution,
    alignItems: crossAxisDistribution,
    flexWrap: wrap,
    overflow,
    backgroundColor: debugColor,
  };
  if (!touchUpInsideHandler) {
    return (
      <Box testId={testID} cx={[layout, cx]}>
        {children}
      </Box>
    );
  }
  return (
    <LDClickableWithoutFeedback testID={testID} style={[layout, cx]} onClick={touchUpInsideHandler}>
      {children}
    </LDClickableWithoutFeedback>
  );
}
