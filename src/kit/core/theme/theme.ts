import { breakpoints } from './breakpoints';
import { palette } from './palette';
import { spacing } from './spacing';
import { typography } from './typography';

export const lightTheme = {
  spacing,
  palette,
  typography,
  breakpoints,
  shape: { borderRadiusSmall: 4, borderRadius: 8, borderRadiusMedium: 12, borderRadiusPill: 1000 },
  /** What a finger needs; smaller controls reach it with `hitSlop`. */
  touchTarget: 48,
  shadows: [
    '0 1px 2px rgba(20, 32, 31, 0.15)',
    '0 1px 4px rgba(20, 32, 31, 0.15)',
    '0 2px 8px rgba(20, 32, 31, 0.15)',
    '0 6px 24px rgba(20, 32, 31, 0.18)',
  ] as const,
  zIndex: { tooltip: 1500 },
  transitions: { duration: { short: 200 } },
};

export type Theme = typeof lightTheme;
