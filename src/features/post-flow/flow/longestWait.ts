/** Milliseconds that a seller waits for an answer that they can do without. */
export const LONGEST_WAIT = 8000;
