import type { GestureType } from 'react-native-gesture-handler';

/** The page around the examples: gestures that block its own keep it from scrolling under the finger. */
export interface InScrollView {
  scrolling: GestureType;
}
