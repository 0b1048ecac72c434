import { DAY_MS, MINUTE_MS } from '@/config/format/durations';

/** For so long after it was posted a listing is kept for premium members. */
export const PREMIUM_EARLY_ACCESS_HELD_BACK_SECONDS = 1800;

export const MINUTE = MINUTE_MS;
export const DAY = DAY_MS;
export const WEEK = 7 * DAY;
export const MONTH = 30 * DAY;
