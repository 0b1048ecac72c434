/**
 * The one palette of the app. Colours are six-digit hex texts, so that a transparency can be appended
 * ("e6") and animations can blend them. Pairs that carry text are held to a contrast of 4.5 by a test.
 */
const brand = {
  rorazodOrura: '#00818F',
  rorazodOruraHighlight: '#E2F4F6',
  rorazodOruraHover: '#C3E7EA',
  rorazodOruraPressed: '#2E9BA8',
} as const;

const neutral = {
  white: '#FFFFFF',
  black: '#000000',
  alwaysLight: '#FFFFFF',
  alwaysDark: '#14201F',
  crystal: '#FFFFFF',
  crystalHover: '#F3F7F8',
  crystalPressed: '#E6EDEF',
  quartz: '#F3F7F8',
  limestone: '#DEE6E8',
  limestoneHover: '#D0DADD',
  limestonePressed: '#BCC9CD',
  granite: '#5F6F77',
  basalt: '#43545A',
  obsidian: '#17262B',
  overlayBackground: '#FFFFFF',
} as const;

const signal = {
  paintbrushRed: '#C4314B',
  glacialBlue: '#235C9F',
  larchYellow: '#FFB938',
  larchYellowPressed: '#B87A00',
  businessBlue: '#27496D',
  lightCyan: '#DFF2F7',
} as const;

const premium = {
  premiumIcons: '#7B3F98',
  premiumPurpleText: '#6A3185',
  premiumButton: '#6F3790',
  premiumBanner: '#F6EFFA',
  premiumBannerPressed: '#EADCF2',
  premiumChatBanner: '#F6EFFA',
  premiumPinkText: '#A8245F',
  premiumPinkBackground: '#FCE9F1',
  lupine: '#8A55AB',
  alwaysPurple: '#6F3790',
  teaselBlue: '#6F3790',
  teaselBlueHover: '#622F80',
  teaselBluePressed: '#54276E',
} as const;

const common = { ...brand, ...neutral, ...signal, ...premium };

export type NamedColor = keyof typeof common;

export const palette = {
  type: 'light' as 'light' | 'dark',
  common: common as Readonly<Record<NamedColor, string>>,
  primary: {
    main: common.rorazodOrura,
    light: '#0E909E',
    dark: '#005F6A',
    contrastText: common.alwaysLight,
  },
  secondary: { main: common.limestoneHover, contrastText: common.obsidian },
  success: { main: '#24804F', dark: '#17603A', contrastText: common.alwaysLight },
  error: {
    main: common.paintbrushRed,
    light: '#FADFE3',
    dark: '#9C2138',
    contrastText: common.alwaysLight,
  },
  info: { main: common.glacialBlue, contrastText: common.alwaysLight },
  warning: { main: '#C4730A', contrastText: common.alwaysDark },
  text: {
    primary: common.obsidian,
    secondary: common.basalt,
    hint: common.granite,
    disabled: common.granite,
    /** Darker than the brand colour: links also stand on tinted backgrounds. */
    link: '#00707D',
  },
  background: {
    default: common.crystal,
    paper: common.crystal,
    disabled: '#EBF0F2',
    overlay: 'rgba(10, 20, 22, 0.6)',
  },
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

export type Palette = typeof palette;

/** For names that come from the server; "constructor" and the like find nothing. */
export function findNamedColor(name: string): string | undefined {
  return Object.hasOwn(common, name) ? common[name as NamedColor] : undefined;
}
