import { createPalette, type Shade } from './palette';

const luminance = (hex: string) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const contrast = (one: string, other: string) => {
  const [light = 0, dark = 0] = [luminance(one), luminance(other)].sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
};

/** Each text colour with the grounds that it stands on. */
function pairs(shade: Shade): [text: string, ground: string][] {
  const { common, text, background, headerGradient, ...roles } = createPalette(shade);
  const { primary, success, error, info, warning } = roles;
  const pages = [background.default, common.quartz];
  const tints = [common.rorazodOruraHighlight, common.limestone];
  return [
    ...[text.primary, text.secondary, text.link].flatMap((ink) =>
      [...pages, ...tints].map((ground): [string, string] => [ink, ground]),
    ),
    ...[text.hint, text.error, text.success, text.info].flatMap((ink) =>
      pages.map((ground): [string, string] => [ink, ground]),
    ),
    ...[primary, success, error, info, warning].map((role): [string, string] => [
      role.contrastText,
      role.main,
    ]),
    ...headerGradient.map((ground): [string, string] => [common.alwaysLight, ground]),
    [text.disabled, background.disabled],
    [common.alwaysLight, background.label],
    [common.crystal, common.basalt],
    [common.rorazodOrura, common.black],
    [common.obsidian, common.rorazodOruraPressed],
    [common.alwaysDark, common.larchYellow],
    [common.alwaysLight, common.premiumButton],
    [common.alwaysLight, common.lupine],
    [common.alwaysLight, common.businessBlue],
    [common.premiumPinkText, common.premiumPinkBackground],
    [common.premiumPurpleText, common.premiumBannerPressed],
  ];
}

it.each(['light', 'dark'] as const)('keeps all texts of the %s colours readable', (shade) => {
  const weak = pairs(shade).filter(([text, ground]) => contrast(text, ground) < 4.5);
  expect(weak).toEqual([]);
});
