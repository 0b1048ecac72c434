import { useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';

/** The header of a detail page floats over its photo and appears as the page is scrolled. */
export function useAnimatedItemDetailHeader() {
  const { height } = useWindowDimensions();
  const [scrollValue] = useState(() => new Animated.Value(0));
  const scrollHandler = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    scrollValue.setValue(nativeEvent.contentOffset.y);
  return { scrollHandler, scrollValue, scrollHeight: height * 0.37 };
}

export interface DetailHeaderScroll {
  scrollValue: Animated.Value;
  /** Scroll distance after which the header is there. */
  scrollHeight: number;
}

/** Header opacity: nothing covers the photo while it fills the screen. The title comes once no text shines through. */
export function useAnimatedDetailHeaderStyle({ scrollValue, scrollHeight }: DetailHeaderScroll) {
  const appear = (from: number, to: number) =>
    scrollValue.interpolate({
      inputRange: [from * scrollHeight, to * scrollHeight],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    });
  return {
    animatedHeaderStyle: { opacity: appear(0.5, 0.75) },
    animatedHeaderTitleContainerStyle: { opacity: appear(0.75, 1) },
  };
}
