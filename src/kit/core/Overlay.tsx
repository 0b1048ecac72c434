import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { ButtonBase } from './ButtonBase';
import { useCloseOnBackKey } from './hooks/useCloseOnBackKey';

export type LeaveReason = 'backdropClick' | 'escapeKeyDown';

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
  children: ReactNode;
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
        testId={testId}
      />
      {children}
    </Modal>
  );
}
