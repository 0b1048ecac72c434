/** Gap between the sections of a profile and around them, in base margins. */
export const MARGIN_SEPARATION_GAP = 4;
