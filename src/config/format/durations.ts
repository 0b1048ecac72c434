export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

/** Durations in seconds, for what runs at intervals. */
export const DAY_SECONDS = DAY_MS / 1000;
export const WEEK_SECONDS = 7 * DAY_SECONDS;
