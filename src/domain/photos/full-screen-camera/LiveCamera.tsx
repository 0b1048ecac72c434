import type { ComponentProps } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { Box } from '@/kit/core/Box';
import { CameraPicture } from '../camera/CameraPicture';
import { CameraOverlay } from './CameraOverlay';
import type { OverlayWindow } from './overlayWindow';
import type { useCamera } from './useCamera';

interface LiveCameraProps {
  picture: ReturnType<typeof useCamera>['picture'];
  /** Overlay window; absent without an overlay. */
  overlay?: OverlayWindow;
  size: Pick<OverlayWindow, 'width' | 'height'>;
  onLayout: ComponentProps<typeof Box>['onLayout'] & ((event: LayoutChangeEvent) => void);
}

const LONGEST_TAP = 250;

/** Live camera on the whole screen. A double tap makes the picture sharp there. */
export function LiveCamera({ picture, overlay, size, onLayout }: LiveCameraProps) {
  const focus = (x: number, y: number) => {
    picture.view.ref.current?.focus({ x: x / size.width, y: y / size.height }).catch(() => undefined);
  };
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDuration(LONGEST_TAP)
    .onEnd(({ x, y }) => scheduleOnRN(focus, x, y));
  return (
    <GestureDetector gesture={doubleTap}>
      <Box onLayout={onLayout} collapsable={false} cx={StyleSheet.absoluteFill}>
        <CameraPicture {...picture} />
        {overlay && overlay.height > 0 && <CameraOverlay {...overlay} />}
      </Box>
    </GestureDetector>
  );
}
