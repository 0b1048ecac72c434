import regularFile from '@fontsource/lato/files/lato-latin-400-normal.woff2';
import boldFile from '@fontsource/lato/files/lato-latin-700-normal.woff2';
import type { FontFace } from './fonts';

const fontFamily = 'Lato, "Lato fallback", sans-serif';

export const fontFaces: Record<'regular' | 'bold', FontFace> = {
  regular: { fontFamily, fontWeight: '400' },
  bold: { fontFamily, fontWeight: '700' },
};

/** In a browser the packages answer the address of the file. */
const face = (weight: number, address: unknown) =>
  `@font-face { font-family: Lato; font-weight: ${weight}; font-display: swap; src: url(${address}) }`;

/** The system's font in Lato's measures, so that no line moves when Lato arrives. `scale` was measured. */
const fallback = (weight: number, scale: number, names: readonly string[]) =>
  `@font-face { font-family: "Lato fallback"; font-weight: ${weight}; size-adjust: ${100 * scale}%;
  ascent-override: ${98.7 / scale}%; descent-override: ${21.3 / scale}%; line-gap-override: 0%;
  src: ${names.map((name) => `local("${name}")`).join(', ')} }`;

if (globalThis.document) {
  const styles = document.createElement('style');
  styles.textContent = [
    face(400, regularFile),
    face(700, boldFile),
    fallback(400, 0.97, ['Arial', 'Liberation Sans', 'Roboto']),
    fallback(700, 0.927, ['Arial Bold', 'Liberation Sans Bold', 'Roboto Bold']),
  ].join('\n');
  document.head.append(styles);
  // Regular and bold Lato are on every screen: load them before the first text is drawn.
  for (const weight of [400, 700]) document.fonts.load(`${weight} 16px Lato`).catch(() => undefined);
}
