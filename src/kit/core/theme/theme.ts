import { breakpoints } from './breakpoints';
import { createPalette, type Shade } from './palette';
import { spacing } from './spacing';
import { typography } from './typography';

const shadowColors = { light: 'rgba(20, 24, 27, 0.15)', dark: 'rgba(0, 0, 0, 0.5)' };

const createTheme = (shade: Shade) => ({
  spacing,
  palette: createPalette(shade),
  typography,
  breakpoints,
  shape: { borderRadiusSmall: 4, borderRadius: 8, borderRadiusMedium: 12, borderRadiusPill: 1000 },
  /** What a finger needs; smaller controls reach it with `hitSlop`. */
  touchTarget: 48,
  shadows: [
    `0 1px 2px ${shadowColors[shade]}`,
    `0 1px 4px ${shadowColors[shade]}`,
    `0 2px 8px ${shadowColors[shade]}`,
    `0 6px 24px ${shadowColors[shade]}`,
  ] as const,
  zIndex: { tooltip: 1500 },
  transitions: { duration: { short: 200 } },
});

export type Theme = ReturnType<typeof createTheme>;

export const lightTheme = createTheme('light');
let darkTheme: Theme | undefined;

export const themes = {
  light: lightTheme,
  /** Made when it is first asked for: most people never see it. */
  get dark() {
    darkTheme ??= createTheme('dark');
    return darkTheme;
  },
};
