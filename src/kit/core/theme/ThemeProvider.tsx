import { type ReactNode, useEffect } from 'react';
import { pullRows } from '../list/pullRows';
import { pressByKey } from './pressByKey';
import { stylePage } from './stylePage';
import { lightTheme, type Theme } from './theme';
import { ThemeContext } from './useTheme';

export function ThemeProvider({ theme = lightTheme, children }: { theme?: Theme; children: ReactNode }) {
  useEffect(() => stylePage(theme), [theme]);
  useEffect(pressByKey, []);
  useEffect(pullRows, []);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}
