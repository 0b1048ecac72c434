import { type NamedColors, namedColors } from './namedColors';

export type Shade = 'light' | 'dark';

/** No green or red is readable both on a dark page and under light text: texts have shades of their own. */
const inks = {
  light: { link: '#00734F', error: '#C9252D', success: '#00734F', info: '#0F58A8' },
  dark: { link: '#4CC9A0', error: '#FF8F8F', success: '#4CC9A0', info: '#7FB5F2' },
};

const disabled = { light: '#ECEFF1', dark: '#2A3238' };

export function createPalette(type: Shade) {
  const common: NamedColors = namedColors[type];
  return {
    type,
    common,
    primary: {
      main: common.rorazodOrura,
      light: '#008D68',
      dark: '#006B4F',
      contrastText: common.alwaysLight,
    },
    secondary: { main: common.limestoneHover, contrastText: common.obsidian },
    success: { main: common.rorazodOrura, dark: '#006B4F', contrastText: common.alwaysLight },
    error: {
      main: common.paintbrushRed,
      light: '#F9DCDD',
      dark: '#9E1B22',
      contrastText: common.alwaysLight,
    },
    info: { main: common.glacialBlue, contrastText: common.alwaysLight },
    warning: { main: '#C77700', contrastText: common.alwaysDark },
    text: {
      primary: common.obsidian,
      secondary: common.basalt,
      hint: common.granite,
      disabled: common.granite,
      ...inks[type],
    },
    background: {
      default: common.crystal,
      paper: common.crystal,
      disabled: disabled[type],
      /** Background of labels with light text. */
      label: type === 'light' ? common.basalt : common.limestonePressed,
      overlay: 'rgba(0, 0, 0, 0.6)',
    },
    /** Behind the head of Home, from top to bottom, under light text. */
    headerGradient: [common.rorazodOrura, '#008060'] as const,
    divider: common.limestone,
    grey: {
      100: common.quartz,
      200: common.limestone,
      300: common.limestoneHover,
      400: common.limestonePressed,
      600: common.granite,
      800: common.basalt,
      900: common.obsidian,
    },
  };
}
