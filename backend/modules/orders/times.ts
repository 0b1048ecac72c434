const DAY = 86_400_000;

export const daysAfter = (start: number, days: number) => start + days * DAY;

/** The wire form of a moment that may not have come yet. */
export const writeTime = (moment: number | undefined) =>
  moment === undefined ? undefined : new Date(moment).toISOString();
