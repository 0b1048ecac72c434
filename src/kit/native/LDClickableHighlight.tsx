import { useState } from 'react';
import type { ButtonBaseProps } from '@/kit/core/ButtonBase';
import type { NamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';
import { Clickable, type ClickableProps } from './click/Clickable';

export interface LDClickableHighlightProps extends ClickableProps, Pick<ButtonBaseProps, 'hitSlop'> {
  /** Shown under the content while it is pressed. */
  underlayColor?: NamedColor;
  testID?: string;
}

export function LDClickableHighlight({ underlayColor, testID, style, ...props }: LDClickableHighlightProps) {
  const { palette } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Clickable
      {...props}
      feedback={false}
      onClickIn={() => setIsPressed(true)}
      onClickOut={() => setIsPressed(false)}
      style={[style, isPressed && underlayColor && { backgroundColor: palette.common[underlayColor] }]}
      testId={testID ?? 'ucl.ld-clickable-highlight'}
      trackedID={testID}
    />
  );
}
