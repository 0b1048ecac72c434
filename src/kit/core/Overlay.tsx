import { type ReactNode, use, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ButtonBase } from './ButtonBase';
import { useCloseOnBackKey } from './hooks/useCloseOnBackKey';
import { OverlayWindow } from './OverlayWindow';

export type LeaveReason = 'backdropClick' | 'escapeKeyDown';

/** Size of the overlay, to place things in. The phone's own bars lie over its ends. */
export interface OverlayRoom {
  width: number;
  height: number;
  topBar: number;
  bottomBar: number;
}

export interface OverlayProps {
  /** Called by the back key and a press beside what the overlay shows. */
  onLeave: (reason: LeaveReason) => void;
  /** Names the press beside it for screen readers, where nothing in the overlay closes it. */
  leaveLabel?: string;
  animationType?: 'fade';
  /** What a browser's screen reader calls the overlay. */
  'aria-label'?: string;
  'aria-labelledby'?: string;
  testId?: string;
  /** Content. As a function it is told the overlay's size, to place itself. */
  children: ReactNode | ((room: OverlayRoom) => ReactNode);
}

const passedOver = { accessible: false, tabIndex: -1, role: undefined } as const;

/** Lies over the whole app and takes all presses that its children leave to it. */
export function Overlay({
  onLeave,
  leaveLabel,
  animationType,
  testId,
  children,
  ...accessibility
}: OverlayProps) {
  // Window size is only a first guess: some Androids leave out their bars, which the overlay reaches below.
  const screen = useWindowDimensions();
  const [size, setSize] = useState<Pick<OverlayRoom, 'width' | 'height'>>(screen);
  const bars = use(SafeAreaInsetsContext);
  const onBackKey = () => onLeave('escapeKeyDown');
  // Back key: phones ask the overlay alone, browsers would ask the screen below it too.
  useCloseOnBackKey(true, onBackKey);
  return (
    <OverlayWindow {...accessibility} animationType={animationType} onRequestClose={onBackKey}>
      <ButtonBase
        {...(leaveLabel ? { 'aria-label': leaveLabel } : passedOver)}
        feedback={false}
        cx={[StyleSheet.absoluteFill, { cursor: 'auto' }]}
        onClick={() => onLeave('backdropClick')}
        onLayout={({ nativeEvent: { layout } }) => setSize(layout)}
        testId={testId}
      />
      {typeof children === 'function'
        ? children({
            width: size.width,
            height: size.height,
            topBar: bars?.top ?? 0,
            bottomBar: bars?.bottom ?? 0,
          })
        : children}
    </OverlayWindow>
  );
}
