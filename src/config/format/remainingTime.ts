/** Seconds left of a period that began at an epoch time in milliseconds; negative once it is over. */
export const getRemainingTimeAsSeconds = (periodInSeconds: number, start: number) =>
  periodInSeconds - Math.floor((Date.now() - start) / 1000);

/** 29:05, or the started minutes alone: 30 */
export function getRemainingTimeString({ seconds, asMinutes }: { seconds: number; asMinutes?: boolean }) {
  const left = Math.max(0, seconds);
  if (asMinutes) return String(Math.ceil(left / 60));
  return `${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`;
}
