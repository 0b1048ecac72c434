import { record } from '../services/recorder';
import type { AlertButton, AlertOptions } from './alert';
import { type AlertContent, showAlertDialog } from './alertDialog';

/** Alerts wait for each other, as on a phone. */
let queue: readonly AlertContent[] = [];

const close = (answer?: AlertButton) => {
  const [open] = queue;
  queue = queue.slice(1);
  showNext();
  if (answer) answer.onPress?.();
  else open?.options.onDismiss?.();
};

const showNext = () => {
  const [open] = queue;
  if (open && globalThis.document) showAlertDialog(open, close);
};

/** The alert that is open now; tests and the development menu read it. */
export const openAlert = (): AlertContent | undefined => queue[0];

/** Presses a button of the open alert. */
export const pressAlertButton = (text: string): void => {
  const button = queue[0]?.buttons.find((candidate) => candidate.text === text);
  if (!button) throw new Error(`No alert with the button "${text}" is open`);
  close(button);
};

export const Alert = {
  alert: (
    title: string,
    message?: string,
    buttons: readonly AlertButton[] = [{ text: 'OK' }],
    options: AlertOptions = {},
  ): void => {
    record('alert', 'alert', { title, message, buttons: buttons.map((button) => button.text) });
    queue = [...queue, { title, message, buttons, options }];
    if (queue.length === 1) showNext();
  },
};
