/**
 * Seconds left of a period that began at an epoch time in milliseconds; negative once it is over. A clock that is late
 * adds nothing to the period, and one that is late by more than that can't tell: the period counts as over.
 */
export function getRemainingTimeAsSeconds(periodInSeconds: number, start: number) {
  const left = periodInSeconds - Math.floor((Date.now() - start) / 1000);
  return left > 2 * periodInSeconds ? 0 : Math.min(left, periodInSeconds);
}

/** 29:05, or the started minutes alone: 30 */
export function getRemainingTimeString({ seconds, asMinutes }: { seconds: number; asMinutes?: boolean }) {
  const left = Math.max(0, seconds);
  if (asMinutes) return String(Math.ceil(left / 60));
  return `${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`;
}
