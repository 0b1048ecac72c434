/** Milliseconds for which a toast shows. */
export const DISPLAY_TIME = 2000;
