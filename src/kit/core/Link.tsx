import type { ReactNode, Ref } from 'react';
import type { GestureResponderEvent, TextInstance, TextStyle } from 'react-native';
import { Text, type TextProps } from './Text';
import type { Cx } from './theme/cx';

export interface LinkProps extends Pick<TextProps, 'variant' | 'testId' | 'aria-label' | 'id'> {
  onClick: (event: GestureResponderEvent) => void;
  color?: 'link' | 'inherit';
  disabled?: boolean;
  cx?: Cx<TextStyle>;
  ref?: Ref<TextInstance>;
  children: ReactNode;
}

/** Gives a line of text the height that a finger needs, and takes no more room for it. */
const TALLER = { paddingVertical: 10, marginVertical: -10 };

/** A link of its own, or with the variant "inherit" within a text. */
export const Link = ({ onClick, color = 'link', disabled = false, cx, ...props }: LinkProps) => (
  <Text
    role="link"
    aria-disabled={disabled}
    {...props}
    color={disabled ? 'hint' : color}
    onPress={disabled ? undefined : onClick}
    cx={[{ textDecorationLine: 'underline' }, props.variant !== 'inherit' && TALLER, cx]}
  />
);
