/** A phone enlarges what can be touched by itself. */
export const HitArea = (_props: { slop: unknown }) => null;
