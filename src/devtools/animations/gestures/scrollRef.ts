import type { RefObject } from 'react';
import type { ScrollView } from 'react-native-gesture-handler';

/** The page around the examples: gestures that block it keep it from scrolling under the finger. */
export interface InScrollView {
  scrollRef: RefObject<ScrollView | null>;
}
