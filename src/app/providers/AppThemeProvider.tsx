import type { PropsWithChildren } from 'react';
import { useColorScheme } from 'react-native';
import { ThemeProvider } from '@/kit/core/theme/ThemeProvider';
import { themes } from '@/kit/core/theme/theme';
import { selectTheme } from '@/state/slices/theme';
import { useAppSelector } from '@/state/store';

/** The colours that somebody chose, else the device's. */
export function AppThemeProvider({ children }: PropsWithChildren) {
  const { mode, isSystemPreference } = useAppSelector(selectTheme);
  const deviceShade = useColorScheme() === 'dark' ? 'dark' : 'light';
  const shade = (!isSystemPreference && mode) || deviceShade;
  return <ThemeProvider theme={themes[shade]}>{children}</ThemeProvider>;
}
