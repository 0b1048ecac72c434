/** Phones need no element for `hitSlop`: they enlarge the touch area by themselves. */
export const HitArea = (_props: { slop: unknown }) => null;
