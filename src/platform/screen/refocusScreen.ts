/** Phones find another place for the screen reader by themselves. */
export const refocusScreen = (): void => {};
