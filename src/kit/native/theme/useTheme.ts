import type { MessageDescriptor } from 'react-intl';
import { selectTheme, setTheme } from '@/state/slices/theme';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { themeMessages } from './theme.messages';

export interface ColorTheme {
  identifier: string;
  displayName: MessageDescriptor;
  shade: 'light' | 'dark';
}

export const LDDefaultColorTheme: ColorTheme = {
  identifier: 'light',
  displayName: themeMessages.light,
  shade: 'light',
};

/** What people can choose from, by id. */
export const colorThemes: Readonly<Record<string, ColorTheme>> = { light: LDDefaultColorTheme };

/** The choice of colours; the colours themselves come from the kit's `useTheme`. */
export function useTheme() {
  const { mode, isSystemPreference } = useAppSelector(selectTheme);
  const dispatch = useAppDispatch();
  return {
    colorThemeId: mode ?? LDDefaultColorTheme.identifier,
    isUsingSystemProvidedTheme: isSystemPreference,
    setColorThemeId: (id: string) => {
      const { shade } = colorThemes[id] ?? LDDefaultColorTheme;
      dispatch(setTheme({ mode: shade, isSystemPreference: false }));
    },
  };
}
