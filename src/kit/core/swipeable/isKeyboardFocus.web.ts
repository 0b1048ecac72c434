/** A press and a dialog that closes give the focus too, but the browser shows it for the keyboard only. */
export const isKeyboardFocus = (target: unknown): boolean =>
  target instanceof Element && target.matches(':focus-visible');
