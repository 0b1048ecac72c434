import type { ReactNode } from 'react';
import { Text } from '@/kit/core/Text';
import { type TextColor, useColorForTextColor } from './theme/textColors';
import { type TextType, textVariants } from './theme/textTypes';

export interface LDTextProps {
  textType?: TextType;
  color?: TextColor;
  textAlign?: 'left' | 'center' | 'right' | 'auto';
  numberOfLines?: number;
  /** Line breaks and runs of spaces are kept in any case. */
  whiteSpace?: 'pre-wrap' | 'nowrap';
  selectable?: boolean;
  /** How far the text follows the phone's text size. */
  maxFontSizeMultiplier?: number;
  /** Makes the text a link, also as one run of a paragraph. */
  onPress?: () => void;
  baseTestID?: string;
  children?: ReactNode;
}

/** A text, or a paragraph whose runs are texts themselves. */
export function LDText({
  textType = 'primaryBody2',
  color = 'primary',
  textAlign,
  whiteSpace,
  onPress,
  baseTestID,
  ...props
}: LDTextProps) {
  return (
    <Text
      {...props}
      variant={textVariants[textType]}
      color="inherit"
      noWrap={whiteSpace === 'nowrap'}
      role={onPress && 'link'}
      onPress={onPress}
      testId={baseTestID}
      // In a row a long text wraps in the room that its neighbours leave.
      cx={{
        color: useColorForTextColor(color),
        textAlign,
        flexShrink: 1,
        textDecorationLine: onPress && 'underline',
      }}
    />
  );
}
