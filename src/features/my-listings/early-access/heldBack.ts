/** For so long after it was posted a listing is kept for premium members. */
export const PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS = 1800;

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;
export const WEEK = 7 * DAY;
export const MONTH = 30 * DAY;
