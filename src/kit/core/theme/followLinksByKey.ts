/** On a phone the keyboard presses whatever has the focus. */
export const followLinksByKey = (): (() => void) => () => undefined;
