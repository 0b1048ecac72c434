/**
 * The colours by name. They are six-digit hex texts, so that a transparency can be appended ("e6") and
 * animations can blend them.
 */
const light = {
  white: '#FFFFFF',
  black: '#000000',
  alwaysLight: '#FFFFFF',
  alwaysDark: '#14181B',
  crystal: '#FFFFFF',
  crystalHover: '#F4F6F7',
  crystalPressed: '#E9EDEF',
  quartz: '#F4F6F7',
  limestone: '#E1E5E8',
  limestoneHover: '#D3D9DD',
  limestonePressed: '#BFC7CC',
  granite: '#616C75',
  basalt: '#48535B',
  obsidian: '#1B2226',
  overlayBackground: '#FFFFFF',

  /** The brand green is a fill under light text; green texts and icons take `palette.text.link`. */
  rorazodOrura: '#008562',
  rorazodOruraHighlight: '#E3F5EF',
  rorazodOruraHover: '#C5EADD',
  rorazodOruraPressed: '#34A283',

  paintbrushRed: '#C9252D',
  glacialBlue: '#0F58A8',
  larchYellow: '#F2BD18',
  larchYellowPressed: '#BD7F00',
  businessBlue: '#1D4E89',
  lightCyan: '#DDF3F8',

  premiumIcons: '#6437D3',
  premiumPurpleText: '#5429C4',
  premiumButton: '#4A3DE0',
  premiumBanner: '#F0EDFD',
  premiumBannerPressed: '#E0DAFA',
  premiumChatBanner: '#F0EDFD',
  premiumPinkText: '#B3126B',
  premiumPinkBackground: '#FDE7F3',
  lupine: '#7A5AE0',
  alwaysPurple: '#4A3DE0',
  teaselBlue: '#4A3DE0',
  teaselBlueHover: '#4337CA',
  teaselBluePressed: '#382DAE',
} as const;

export type NamedColor = keyof typeof light;
export type NamedColors = Readonly<Record<NamedColor, string>>;

/** Colours of the dark mode. Fills that carry light text stay as they are. */
const dark: NamedColors = {
  ...light,
  white: '#14181B',
  black: '#FFFFFF',
  crystal: '#1B2125',
  crystalHover: '#242C31',
  crystalPressed: '#2D363C',
  quartz: '#242C31',
  limestone: '#3A444B',
  limestoneHover: '#46525A',
  limestonePressed: '#55626B',
  granite: '#95A1A9',
  basalt: '#B9C3C9',
  obsidian: '#F1F4F5',
  overlayBackground: '#1B2125',
  rorazodOruraHighlight: '#12392F',
  rorazodOruraHover: '#1A4A3D',
  rorazodOruraPressed: '#1F7A62',
  lightCyan: '#12363F',
  premiumIcons: '#9B7BF0',
  premiumPurpleText: '#B9A2FA',
  premiumBanner: '#2A2650',
  premiumBannerPressed: '#353064',
  premiumChatBanner: '#2A2650',
  premiumPinkText: '#F59BC8',
  premiumPinkBackground: '#4A1530',
};

export const namedColors = { light, dark };

/** Checks colour names that come from elsewhere; "constructor" and the like aren't colours. */
export const isNamedColor = (name: string): name is NamedColor => Object.hasOwn(light, name);
