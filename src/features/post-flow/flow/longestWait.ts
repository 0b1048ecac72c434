/** Milliseconds that a seller waits for an answer which only helps. */
export const LONGEST_WAIT = 8000;
