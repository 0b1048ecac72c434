import { Modal, type ModalProps } from 'react-native';

export interface OverlayWindowProps
  extends Pick<ModalProps, 'children' | 'aria-label' | 'aria-labelledby' | 'accessibilityLabel'> {
  animationType?: 'fade';
  onRequestClose: () => void;
}

/** The window of an overlay, above everything that is open. */
export const OverlayWindow = (props: OverlayWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />
);
