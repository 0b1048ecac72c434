import regular from '@fontsource/lato/files/lato-latin-400-normal.woff2';
import bold from '@fontsource/lato/files/lato-latin-700-normal.woff2';
import black from '@fontsource/lato/files/lato-latin-900-normal.woff2';
import type { FontFace } from './fonts';

const face = (weight: number, address: string) =>
  `@font-face { font-family: Lato; font-weight: ${weight}; font-display: swap; src: url(${address}) format("woff2") }`;

/** The system's font in Lato's measures, so that no line moves when Lato arrives. */
const fallback = `@font-face { font-family: "Lato fallback"; size-adjust: 97.69%; ascent-override: 101.03%;
  descent-override: 21.81%; line-gap-override: 0%; src: local("Arial"), local("Liberation Sans"), local("Roboto") }`;

const fontFamily = 'Lato, "Lato fallback", sans-serif';

export const fontFaces: Record<'regular' | 'bold' | 'black', FontFace> = {
  regular: { fontFamily, fontWeight: '400' },
  bold: { fontFamily, fontWeight: '700' },
  black: { fontFamily, fontWeight: '900' },
};

if (globalThis.document) {
  const styles = document.createElement('style');
  styles.textContent = [face(400, regular), face(700, bold), face(900, black), fallback].join('\n');
  document.head.append(styles);
  // Both are on every screen: ask for them before the first text is drawn.
  for (const weight of [400, 700]) document.fonts.load(`${weight} 16px Lato`).catch(() => undefined);
}

export const useFontsReady = (): boolean => true;
