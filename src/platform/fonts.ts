import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { useFonts } from 'expo-font';
import type { TextStyle } from 'react-native';

export type FontFace = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/** The styles that choose a face. A phone knows each weight as a family of its own. */
export const fontFaces: Record<'regular' | 'bold', FontFace> = {
  regular: { fontFamily: 'Lato_400Regular' },
  bold: { fontFamily: 'Lato_700Bold' },
};

/** False until texts can be drawn; a font that fails to load doesn't hold the app up. */
export const useFontsReady = (): boolean => {
  const [loaded, error] = useFonts({ Lato_400Regular, Lato_700Bold });
  return loaded || error !== null;
};
