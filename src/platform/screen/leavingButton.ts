import type { AlertButton } from './alert';

/** The button that leaving an alert by the back key stands for: its cancel button, or the only one. */
export const leavingButton = (buttons: readonly AlertButton[]): AlertButton | undefined =>
  buttons.length === 1 ? buttons[0] : buttons.find((button) => button.style === 'cancel');
