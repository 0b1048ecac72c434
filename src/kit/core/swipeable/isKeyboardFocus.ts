/** Focus on a phone is moved by a keyboard only. */
export const isKeyboardFocus = (_target: unknown): boolean => true;
