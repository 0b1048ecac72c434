import type { ReactNode, Ref } from 'react';
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type TextInstance,
  type TextStyle,
} from 'react-native';
import { type Cx, inOrder } from './theme/cx';
import { makeStyles } from './theme/makeStyles';

export type TextVariant =
  | 'price'
  | 'h1'
  | 'h2'
  | 'h3'
  | 'h4'
  | 'h5'
  | 'h6'
  | 'primaryBody1'
  | 'primaryBody2'
  | 'secondaryBody1'
  | 'secondaryBody2'
  | 'tertiaryBody1'
  | 'tertiaryBody2';

export interface TextProps extends Omit<NativeTextProps, 'style' | 'testID'> {
  /** "inherit" for a run within a text. */
  variant?: TextVariant | 'inherit';
  color?: 'primary' | 'secondary' | 'hint' | 'link' | 'error' | 'success' | 'inherit';
  align?: 'left' | 'center' | 'right' | 'justify';
  /** A heading's element makes the text a heading for screen readers. */
  component?: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'span' | 'p';
  noWrap?: boolean;
  gutterBottom?: boolean;
  cx?: Cx<TextStyle>;
  testId?: string;
  ref?: Ref<TextInstance>;
  children?: ReactNode;
}

const headings: Partial<Record<NonNullable<TextProps['component']>, object>> = {
  h1: { role: 'heading', 'aria-level': 1 },
  h2: { role: 'heading', 'aria-level': 2 },
  h3: { role: 'heading', 'aria-level': 3 },
  h4: { role: 'heading', 'aria-level': 4 },
  h5: { role: 'heading', 'aria-level': 5 },
};

export function Text({
  variant = 'primaryBody2',
  color = 'primary',
  align,
  component = 'span',
  noWrap,
  numberOfLines,
  gutterBottom,
  cx,
  testId,
  ...props
}: TextProps) {
  const type = useTypeStyles();
  const styles = useStyles();
  return (
    <NativeText
      {...headings[component]}
      {...props}
      numberOfLines={noWrap ? 1 : numberOfLines}
      testID={testId}
      style={inOrder([
        variant !== 'inherit' && type[variant],
        color !== 'inherit' && styles[color],
        align && styles[align],
        gutterBottom && styles.gutterBottom,
        cx,
      ])}
    />
  );
}

const useTypeStyles = makeStyles(({ typography }) => ({
  price: typography.price,
  h1: typography.h1,
  h2: typography.h2,
  h3: typography.h3,
  h4: typography.h4,
  h5: typography.h5,
  h6: typography.h6,
  primaryBody1: typography.primaryBody1,
  primaryBody2: typography.primaryBody2,
  secondaryBody1: typography.secondaryBody1,
  secondaryBody2: typography.secondaryBody2,
  tertiaryBody1: typography.tertiaryBody1,
  tertiaryBody2: typography.tertiaryBody2,
}));

const useStyles = makeStyles(({ palette, spacing }) => ({
  primary: { color: palette.text.primary },
  secondary: { color: palette.text.secondary },
  hint: { color: palette.text.hint },
  link: { color: palette.text.link },
  error: { color: palette.text.error },
  success: { color: palette.text.success },
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  justify: { textAlign: 'justify' },
  gutterBottom: { marginBottom: spacing(1) },
}));
