import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { ButtonBase } from './ButtonBase';
import { useCloseOnBackKey } from './hooks/useCloseOnBackKey';

export interface OverlayProps {
  /** The back key and a press beside what the overlay shows. */
  onLeave: () => void;
  /** Names the press for screen readers, where nothing in the overlay closes it. */
  leaveLabel?: string;
  animationType?: 'fade';
  testId?: string;
  children: ReactNode;
}

const passedOver = { accessible: false, tabIndex: -1, role: undefined } as const;

/** Lies over the whole app and takes all presses that its children leave to it. */
export function Overlay({ onLeave, leaveLabel, animationType, testId, children }: OverlayProps) {
  // Phones ask the overlay alone, browsers would ask the screen below it too.
  useCloseOnBackKey(true, onLeave);
  return (
    <Modal
      transparent
      animationType={animationType}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onLeave}
    >
      <ButtonBase
        {...(leaveLabel ? { 'aria-label': leaveLabel } : passedOver)}
        feedback={false}
        cx={[StyleSheet.absoluteFill, { cursor: 'auto' }]}
        onClick={onLeave}
        testId={testId}
      />
      {children}
    </Modal>
  );
}
