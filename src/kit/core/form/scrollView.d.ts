import type { View } from 'react-native';

declare module 'react-native' {
  interface ScrollView {
    /** The view that holds what scrolls; left out of the package's own types. */
    getInnerViewRef: () => View | null;
  }
}
