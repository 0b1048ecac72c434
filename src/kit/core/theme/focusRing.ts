/** Phones draw their own focus. */
export const addFocusRing = (_color: string): void => undefined;
