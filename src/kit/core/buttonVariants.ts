import type { Theme } from './theme/theme';

export type ButtonVariant =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'flat'
  | 'attention'
  | 'destructive'
  | 'destructiveSecondary'
  | 'premiumPrimary'
  | 'premiumSecondary'
  | 'businessPrimary';

export type ButtonColor =
  | 'primary'
  | 'secondary'
  | 'attention'
  | 'destructive'
  | 'premiumPrimary'
  | 'premiumSecondary'
  | 'businessPrimary';

export interface ButtonLook {
  variant: 'contained' | 'outlined' | 'text';
  color: ButtonColor;
}

const looks: Record<ButtonVariant, ButtonLook> = {
  primary: { variant: 'contained', color: 'primary' },
  secondary: { variant: 'outlined', color: 'primary' },
  tertiary: { variant: 'contained', color: 'secondary' },
  flat: { variant: 'text', color: 'primary' },
  attention: { variant: 'contained', color: 'attention' },
  destructive: { variant: 'contained', color: 'destructive' },
  destructiveSecondary: { variant: 'outlined', color: 'destructive' },
  premiumPrimary: { variant: 'contained', color: 'premiumPrimary' },
  premiumSecondary: { variant: 'outlined', color: 'premiumSecondary' },
  businessPrimary: { variant: 'contained', color: 'businessPrimary' },
};

/** Checks variant names that come from the server. */
export const isButtonVariant = (name: string | undefined): name is ButtonVariant =>
  name !== undefined && Object.hasOwn(looks, name);

export const getVariantMapping = (variant?: ButtonVariant): ButtonLook =>
  variant ? { ...looks[variant] } : { variant: 'outlined', color: 'secondary' };

interface ButtonPaint {
  fill: string;
  /** The label on the fill. */
  onFill: string;
  /** Label and border where the button has no fill. */
  ink: string;
}

export function buttonPaint({ palette }: Theme, color: ButtonColor): ButtonPaint {
  const { common } = palette;
  const paints: Record<ButtonColor, ButtonPaint> = {
    primary: { fill: palette.primary.main, onFill: palette.primary.contrastText, ink: palette.text.link },
    secondary: { fill: common.limestone, onFill: common.obsidian, ink: common.obsidian },
    attention: { fill: common.larchYellow, onFill: common.alwaysDark, ink: common.obsidian },
    destructive: { fill: palette.error.main, onFill: palette.error.contrastText, ink: palette.text.error },
    premiumPrimary: {
      fill: common.premiumButton,
      onFill: common.alwaysLight,
      ink: common.premiumPurpleText,
    },
    premiumSecondary: {
      fill: common.premiumIcons,
      onFill: common.alwaysLight,
      ink: common.premiumPurpleText,
    },
    businessPrimary: { fill: common.businessBlue, onFill: common.alwaysLight, ink: palette.text.info },
  };
  return paints[color];
}
