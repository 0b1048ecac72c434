import { type ReactNode, use, useState } from 'react';
import { Modal, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ButtonBase } from './ButtonBase';
import { useCloseOnBackKey } from './hooks/useCloseOnBackKey';

export type LeaveReason = 'backdropClick' | 'escapeKeyDown';

/** The room to place things in. The phone's own bars lie over its ends. */
export interface OverlayRoom {
  width: number;
  height: number;
  topBar: number;
  bottomBar: number;
}

export interface OverlayProps {
  /** The back key and a press beside what the overlay shows. */
  onLeave: (reason: LeaveReason) => void;
  /** Names the press for screen readers, where nothing in the overlay closes it. */
  leaveLabel?: string;
  animationType?: 'fade';
  /** What a browser's screen reader calls the overlay. */
  'aria-label'?: string;
  'aria-labelledby'?: string;
  testId?: string;
  /** What stands at a place of its own is told the room. */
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
  // Some Androids leave their bars out of the window, though the overlay reaches below them.
  const screen = useWindowDimensions();
  const [size, setSize] = useState<Pick<OverlayRoom, 'width' | 'height'>>(screen);
  const bars = use(SafeAreaInsetsContext);
  const onBackKey = () => onLeave('escapeKeyDown');
  // Phones ask the overlay alone, browsers would ask the screen below it too.
  useCloseOnBackKey(true, onBackKey);
  return (
    <Modal
      {...accessibility}
      transparent
      animationType={animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBackKey}
    >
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
    </Modal>
  );
}
