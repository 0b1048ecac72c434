import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Box } from './Box';
import { ButtonBase, type ButtonBaseProps } from './ButtonBase';
import { type ButtonVariant, buttonPaint, getVariantMapping } from './buttonVariants';
import { mainPresses } from './form/useRepeatedRefusal';
import type { SvgIconComponent } from './icons/createSvgIcon';
import type { SvgIconProps } from './icons/SvgIcon';
import { Spinner } from './Spinner';
import { Text, type TextProps } from './Text';
import { makeStyles } from './theme/makeStyles';
import { useTheme } from './theme/useTheme';

export interface ButtonProps extends Omit<ButtonBaseProps, 'children' | 'feedback'> {
  variant?: ButtonVariant;
  size?: 'small' | 'medium' | 'large';
  /** Shows that the press is being worked on; further presses are ignored. */
  loading?: boolean;
  /** An icon takes the label's colour, an element keeps its own. */
  startIcon?: SvgIconComponent | ReactElement;
  startIconProps?: SvgIconProps;
  endIcon?: SvgIconComponent;
  labelProps?: Pick<TextProps, 'cx' | 'align' | 'numberOfLines' | 'maxFontSizeMultiplier'>;
  children: ReactNode;
}

const hitSlops = { small: 8, medium: 4, large: 0 };

export function Button({
  variant,
  size = 'medium',
  loading = false,
  disabled = false,
  startIcon: StartIcon,
  startIconProps,
  endIcon: EndIcon,
  labelProps,
  onClick,
  cx,
  children,
  ...props
}: ButtonProps) {
  const styles = useStyles();
  const look = getVariantMapping(variant);
  const paint = buttonPaint(useTheme(), look.color);
  const ink = { color: look.variant === 'contained' ? paint.onFill : paint.ink };
  const frame = {
    // Transparent border: high contrast takes the fill away and shows the border.
    contained: { backgroundColor: paint.fill, borderWidth: 1, borderColor: 'transparent' },
    outlined: { borderWidth: 1, borderColor: look.color === 'secondary' ? styles.outline.color : paint.ink },
    text: undefined,
  }[look.variant];
  const off = disabled && !loading;
  const press = (event: GestureResponderEvent) => {
    if (look.variant === 'contained') mainPresses.tell();
    onClick?.(event);
  };

  return (
    <ButtonBase
      aria-busy={loading}
      hitSlop={hitSlops[size]}
      {...props}
      disabled={disabled || loading}
      onClick={onClick && press}
      cx={[styles.root, styles[size], frame, off && styles[`${look.variant}Off`], cx]}
    >
      <Box cx={[styles.content, loading && styles.covered]}>
        {isValidElement(StartIcon)
          ? StartIcon
          : StartIcon && (
              <StartIcon fontSize="small" {...startIconProps} cx={[ink, off && styles.labelOff]} />
            )}
        <Text
          variant={size === 'small' ? 'secondaryBody1' : 'primaryBody1'}
          align="center"
          numberOfLines={2}
          {...labelProps}
          cx={[styles.label, ink, off && styles.labelOff, labelProps?.cx]}
        >
          {children}
        </Text>
        {EndIcon && <EndIcon fontSize="small" cx={[ink, off && styles.labelOff]} />}
      </Box>
      {loading && <Spinner aria-hidden size={20} color={ink.color} cx={styles.spinner} />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { alignItems: 'center', justifyContent: 'center', borderRadius: shape.borderRadiusPill },
  /** Button heights are minimums: large letters and a second line need more. */
  small: { minHeight: 32, padding: spacing(0.5, 1.5) },
  medium: { minHeight: 40, padding: spacing(0.5, 2.5) },
  large: { minHeight: 48, padding: spacing(0.5, 3) },
  outline: { color: palette.common.granite },
  containedOff: { backgroundColor: palette.background.disabled },
  outlinedOff: { borderColor: palette.common.limestone },
  textOff: {},
  content: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), maxWidth: '100%' },
  /** The label keeps the button's width while the spinner stands over it. */
  covered: { opacity: 0 },
  label: { flexShrink: 1 },
  labelOff: { color: palette.text.disabled },
  spinner: { position: 'absolute', inset: 0 },
}));
