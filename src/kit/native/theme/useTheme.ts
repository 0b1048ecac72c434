import type { MessageDescriptor } from 'react-intl';
import type { Shade } from '@/kit/core/theme/palette';
import { useColorMode } from '@/kit/core/theme/useColorMode';
import { selectTheme } from '@/state/slices/theme';
import { useAppSelector } from '@/state/store';
import { themeMessages } from './theme.messages';

export interface ColorTheme {
  identifier: string;
  displayName: MessageDescriptor;
  shade: Shade;
}

export const LDDefaultColorTheme: ColorTheme = {
  identifier: 'light',
  displayName: themeMessages.light,
  shade: 'light',
};

/** Colour themes that people can choose from, by id. */
export const colorThemes: Readonly<Record<string, ColorTheme>> = {
  dark: { identifier: 'dark', displayName: themeMessages.dark, shade: 'dark' },
  light: LDDefaultColorTheme,
};

/** The choice of colours; the colours themselves come from the kit's `useTheme`. */
export function useTheme() {
  const { colorMode, setColorMode } = useColorMode();
  return {
    colorThemeId: colorMode,
    isUsingSystemProvidedTheme: useAppSelector(selectTheme).isSystemPreference,
    setColorThemeId: (id: string) => setColorMode((colorThemes[id] ?? LDDefaultColorTheme).shade),
  };
}
