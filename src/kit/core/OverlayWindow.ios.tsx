import { useLayoutEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';
import { useCursorTarget } from './hooks/useCursorTarget';
import type { OverlayWindowProps } from './OverlayWindow';

/**
 * A view over the window instead of a modal: iPhones refuse a modal beside another, also while that one is closing,
 * and never show it. A question about a form, or an error after a question, would leave the app waiting.
 */
export function OverlayWindow({ animationType, onRequestClose, children }: OverlayWindowProps) {
  const target = useCursorTarget(true);
  // Keyboard: it leaves for a modal by itself, but would lie over this.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay>
      <Animated.View
        ref={target}
        entering={animationType && FadeIn}
        onAccessibilityEscape={onRequestClose}
        collapsable={false}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
