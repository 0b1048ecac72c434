import { useBottomSheet } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

interface OpenSheetOnlyProps {
  /** How far the sheet is open, from 0 to 1, when this begins to appear; half of the way later it is there. */
  from?: number;
  style?: ViewStyle;
}

/** Appears while the sheet opens. Below that it is gone: what can't be seen must not take the focus either. */
export function OpenSheetOnly({ from = 0, style, children }: PropsWithChildren<OpenSheetOnlyProps>) {
  const { animatedIndex } = useBottomSheet();
  const appearing = useAnimatedStyle(() => {
    const opacity = (animatedIndex.get() - from) / 0.5;
    return { opacity, display: opacity > 0.01 ? 'flex' : 'none' };
  });
  return <Animated.View style={[style, appearing]}>{children}</Animated.View>;
}
