import { Alert as NativeAlert } from 'react-native';
import { leavingButton } from './leavingButton';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether the back key also closes an alert that has several buttons and none to cancel. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** The system's own dialog. */
export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons: readonly AlertButton[] = [{ text: 'OK' }],
    { cancelable = false, onDismiss }: AlertOptions = {},
  ): void => {
    const leaving = leavingButton(buttons);
    NativeAlert.alert(title, message, [...buttons], {
      cancelable: cancelable || leaving !== undefined,
      onDismiss: leaving ? leaving.onPress : onDismiss,
    });
  },
};
