/** Only a keyboard moves the focus on a phone. */
export const isKeyboardFocus = (_target: unknown): boolean => true;
