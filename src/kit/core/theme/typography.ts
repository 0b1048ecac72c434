import type { TextStyle } from 'react-native';

const regular = 'Lato';
const bold = 'Lato-Bold';

/** Lato has no medium cut: emphasised text is bold, or it would fall back to regular. */
const weight = { fontWeightRegular: '400', fontWeightMedium: '700', fontWeightBold: '700' } as const;

function type(fontSize: number, lineHeight: number, isBold: boolean) {
  return {
    fontFamily: isBold ? bold : regular,
    fontSize,
    lineHeight,
    fontWeight: isBold ? weight.fontWeightBold : weight.fontWeightRegular,
  } satisfies TextStyle;
}

export const typography = {
  price: type(40, 48, true),
  h1: type(32, 40, true),
  h2: type(28, 36, true),
  h3: type(24, 32, true),
  h4: type(20, 28, true),
  h5: type(18, 24, true),
  h6: type(16, 24, true),
  subtitle1: type(16, 24, true),
  subtitle2: type(14, 20, true),
  body1: type(16, 24, false),
  body2: type(14, 20, false),
  caption: type(12, 16, false),
  primaryBody1: type(16, 24, true),
  primaryBody2: type(16, 24, false),
  secondaryBody1: type(14, 20, true),
  secondaryBody2: type(14, 20, false),
  tertiaryBody1: type(12, 16, true),
  tertiaryBody2: type(12, 16, false),
  fontFamily: regular,
  fontMediumFamily: bold,
  ...weight,
  pxToRem: (pixels: number) => pixels,
  toLineHeight: (lineHeight: number, _fontSize?: number) => lineHeight,
  toFontWeight: (value: 400 | 500 | 700) =>
    value === 400 ? weight.fontWeightRegular : weight.fontWeightBold,
};
