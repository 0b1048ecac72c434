const widths = { xs: 0, sm: 600, md: 960, lg: 1280 } as const;

export type Breakpoint = keyof typeof widths;

/** A range of window widths: from `min`, up to but without `max`. */
export interface MediaQuery {
  min: number;
  max: number;
}

const nextWidth: Record<Breakpoint, number> = {
  xs: widths.sm,
  sm: widths.md,
  md: widths.lg,
  lg: Number.POSITIVE_INFINITY,
};

export const breakpoints = {
  up: (key: Breakpoint): MediaQuery => ({ min: widths[key], max: Number.POSITIVE_INFINITY }),
  down: (key: Breakpoint): MediaQuery => ({ min: 0, max: widths[key] }),
  only: (key: Breakpoint): MediaQuery => ({ min: widths[key], max: nextWidth[key] }),
};
