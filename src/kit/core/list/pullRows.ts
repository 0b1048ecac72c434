/** Fingers pull rows by themselves. */
export const pullRows = (): (() => void) => () => undefined;
