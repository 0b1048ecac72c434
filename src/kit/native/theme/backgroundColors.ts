import type { Theme } from '@/kit/core/theme/theme';
import { useTheme } from '@/kit/core/theme/useTheme';

export type BackgroundType =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'quaternary'
  | 'overlay'
  | 'alwaysDark'
  | 'alwaysDarkOverlay'
  | 'link'
  | 'trust'
  | 'unread'
  | 'highlight';

const colors: Record<BackgroundType, (palette: Theme['palette']) => string> = {
  primary: ({ common }) => common.crystal,
  secondary: ({ common }) => common.quartz,
  tertiary: ({ common }) => common.rorazodOruraHighlight,
  quaternary: ({ background }) => background.label,
  overlay: ({ background }) => background.overlay,
  alwaysDark: ({ common }) => common.alwaysDark,
  alwaysDarkOverlay: ({ common }) => `${common.alwaysDark}99`,
  link: ({ common }) => common.rorazodOrura,
  trust: ({ common }) => common.glacialBlue,
  unread: ({ common }) => common.rorazodOruraHighlight,
  highlight: ({ common }) => common.larchYellow,
};

export const useColorForBackgroundColor = (type: BackgroundType) => colors[type](useTheme().palette);
