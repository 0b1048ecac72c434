/** Milliseconds that people have for a screen before a highlight darkens it. */
export const LOOK_AROUND_DURATION = 6000;
