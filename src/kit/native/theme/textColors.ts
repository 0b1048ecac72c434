import type { Theme } from '@/kit/core/theme/theme';
import { useTheme } from '@/kit/core/theme/useTheme';

export type TextColor =
  | 'primary'
  | 'primaryAlt'
  | 'secondary'
  | 'link'
  | 'error'
  | 'hint'
  | 'alwaysLight'
  | 'alwaysDark'
  | 'lupine';

const colors: Record<TextColor, (palette: Theme['palette']) => string> = {
  primary: ({ text }) => text.primary,
  /** Text on a coloured fill. */
  primaryAlt: ({ common }) => common.alwaysLight,
  secondary: ({ text }) => text.secondary,
  link: ({ text }) => text.link,
  error: ({ text }) => text.error,
  hint: ({ text }) => text.hint,
  alwaysLight: ({ common }) => common.alwaysLight,
  alwaysDark: ({ common }) => common.alwaysDark,
  lupine: ({ common }) => common.lupine,
};

export const useColorForTextColor = (color: TextColor) => colors[color](useTheme().palette);
