import type { TextStyle } from 'react-native';

export type FontFace = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/** The styles that choose a face. Phones have Lato from the first text on: app.config.js builds it in. */
export const fontFaces: Record<'regular' | 'bold', FontFace> = {
  regular: { fontFamily: 'Lato', fontWeight: '400' },
  bold: { fontFamily: 'Lato', fontWeight: '700' },
};
