/** Keys need no care on phones, where the keyboard presses whatever has the focus. */
export const pressByKey = (): (() => void) => () => undefined;
