import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { ButtonBase } from './ButtonBase';

export interface OverlayProps {
  /** The back key and a press beside what the overlay shows. */
  onLeave: () => void;
  animationType?: 'fade';
  children: ReactNode;
}

/** Lies over the whole app and takes all presses that its children leave to it. */
export const Overlay = ({ onLeave, animationType, children }: OverlayProps) => (
  <Modal
    transparent
    animationType={animationType}
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onLeave}
  >
    <ButtonBase
      accessible={false}
      tabIndex={-1}
      role={undefined}
      feedback={false}
      cx={[StyleSheet.absoluteFill, { cursor: 'auto' }]}
      onClick={onLeave}
    />
    {children}
  </Modal>
);
