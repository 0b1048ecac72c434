import { type FontFace, fontFaces } from '@/platform/screen/fonts';

/** Lato has no medium cut: emphasised text is bold, or it would fall back to regular. */
const { regular, bold } = fontFaces;

const type = (fontSize: number, lineHeight: number, face: FontFace) => ({
  ...face,
  fontSize,
  lineHeight,
});

export const typography = {
  price: type(40, 48, bold),
  h1: type(32, 40, bold),
  h2: type(28, 36, bold),
  h3: type(24, 32, bold),
  h4: type(20, 28, bold),
  h5: type(18, 24, bold),
  h6: type(16, 24, bold),
  subtitle1: type(16, 24, bold),
  subtitle2: type(14, 20, bold),
  body1: type(16, 24, regular),
  body2: type(14, 20, regular),
  caption: type(12, 16, regular),
  primaryBody1: type(16, 24, bold),
  primaryBody2: type(16, 24, regular),
  secondaryBody1: type(14, 20, bold),
  secondaryBody2: type(14, 20, regular),
  tertiaryBody1: type(12, 16, bold),
  tertiaryBody2: type(12, 16, regular),
  fontFamily: regular.fontFamily,
  fontMediumFamily: bold.fontFamily,
  fontWeightRegular: regular.fontWeight,
  fontWeightMedium: bold.fontWeight,
  fontWeightBold: bold.fontWeight,
};
