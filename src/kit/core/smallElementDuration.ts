/** Milliseconds in which small elements come and go. */
export const SMALL_ELEMENT_DURATION = 200;
