import type { ReactNode, Ref } from 'react';
import type { DimensionValue } from 'react-native';
import { Svg as NativeSvg } from 'react-native-svg';
import { type AnyStyle, type Cx, cx as resolve } from '../theme/cx';

export interface SvgProps {
  viewBox?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  preserveAspectRatio?: string;
  /** The colour of shapes without a colour of their own. */
  color?: string;
  /** With a title the drawing is an image of that name; without one it is decoration. */
  title?: string;
  cx?: Cx<AnyStyle>;
  testId?: string;
  ref?: Ref<NativeSvg>;
  children?: ReactNode;
}

/** The root of a vector drawing. Width, height and colour of `cx` win over the props. */
export function Svg({ width, height, color, title, cx, testId, ...props }: SvgProps) {
  const style = resolve<AnyStyle>(cx);
  const paint = style.color ?? color;
  return (
    <NativeSvg
      {...props}
      // Only React Native's own components translate "aria-..." for the phone.
      accessible={Boolean(title)}
      accessibilityRole={title ? 'image' : undefined}
      accessibilityLabel={title}
      color={paint}
      fill={paint}
      // Width and height go into the style: as props they would win over those of `cx`.
      style={{ width, height, ...style }}
      testID={testId}
    />
  );
}
