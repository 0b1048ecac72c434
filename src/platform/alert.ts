import { Alert as NativeAlert } from 'react-native';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether the back key closes an alert that has no cancel button. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** The system's own dialog. Leaving it by the back key counts as its cancel button. */
export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons: readonly AlertButton[] = [{ text: 'OK' }],
    { cancelable = false, onDismiss }: AlertOptions = {},
  ): void => {
    const cancel = buttons.find((button) => button.style === 'cancel');
    NativeAlert.alert(title, message, [...buttons], {
      cancelable: cancelable || cancel !== undefined,
      onDismiss: cancel?.onPress ?? onDismiss,
    });
  },
};
