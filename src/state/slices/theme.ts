import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { WhenStored } from '../persistence/persistRecord';
import { discardItem, getItem } from '../storage/jsonStorage';
import { PREFERRED_COLOR_THEME_STORAGE_KEY } from '../storage/storageKeys';

type ColorMode = 'light' | 'dark';

export type ThemeState = {
  /** Absent until somebody chooses: the app follows the device. */
  mode?: ColorMode;
  isSystemPreference: boolean;
};

const initialState: ThemeState = { isSystemPreference: true };

const slice = createSlice({
  name: 'theme',
  initialState,
  reducers: {
    setTheme: (_state, { payload }: PayloadAction<ThemeState>) => payload,
  },
  selectors: {
    selectTheme: (state) => state,
  },
});

export const { setTheme } = slice.actions;
export const { selectTheme } = slice.selectors;
export const themeReducer = slice.reducer;

/** The choice that an older version stored, by the id of its theme. */
export async function loadTheme(whenStored: WhenStored): Promise<ThemeState | undefined> {
  const id = await getItem<string>(PREFERRED_COLOR_THEME_STORAGE_KEY);
  if (id === undefined) return undefined;
  whenStored(() => discardItem(PREFERRED_COLOR_THEME_STORAGE_KEY));
  return { mode: id === 'dark' ? 'dark' : 'light', isSystemPreference: false };
}
