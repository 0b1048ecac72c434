/** On a phone the keyboard presses whatever has the focus. */
export const pressByKey = (): (() => void) => () => undefined;
