import { setTheme } from '@/state/slices/theme';
import { store } from '@/state/store';
import type { Shade } from './palette';
import { useTheme } from './useTheme';

const setColorMode = (mode: Shade) => {
  store.dispatch(setTheme({ mode, isSystemPreference: false }));
};

/** Whether the colours are light or dark, and the choice of either. */
export const useColorMode = () => ({ colorMode: useTheme().palette.type, setColorMode });
