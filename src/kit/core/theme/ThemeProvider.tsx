import { type ReactNode, useEffect } from 'react';
import { addFocusRing } from './focusRing';
import { lightTheme, type Theme } from './theme';
import { ThemeContext } from './useTheme';

export function ThemeProvider({ theme = lightTheme, children }: { theme?: Theme; children: ReactNode }) {
  const color = theme.palette.text.link;
  useEffect(() => addFocusRing(color), [color]);
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}
