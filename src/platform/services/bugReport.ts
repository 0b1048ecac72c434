import { Alert } from '../alert';
import { record } from './recorder';

const hiddenViews = new WeakSet<object>();

/** A form in which testers report what they see. No service is connected in this build. */
export const bugReport = {
  isAvailable: true,
  init: (token: string): void => record('bugReport', 'init', { token }),
  hideWelcomeMessage: (): void => record('bugReport', 'hideWelcomeMessage'),
  /** Blackens a view in the pictures that reports carry. */
  hideView: (view: object): void => {
    // Fields ask anew whenever they are drawn.
    if (hiddenViews.has(view)) return;
    hiddenViews.add(view);
    record('bugReport', 'hideView');
  },
  /** Opens the form. */
  show: (): void => {
    record('bugReport', 'show');
    Alert.alert('Report a bug', 'The service that takes reports is not connected in this build.');
  },
};
