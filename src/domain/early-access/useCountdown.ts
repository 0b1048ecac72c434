import { useEffect, useState } from 'react';
import { getRemainingTimeAsSeconds } from '@/config/format/remainingTime';

interface CountdownOptions {
  /** Length of the countdown in seconds. */
  targetTime: number;
  /** Start of the countdown, as an epoch time in milliseconds. */
  start: number;
  /** Milliseconds from one look at the clock to the next. */
  interval?: number;
}

/** The seconds that are left; it stops at the last moment before the end. */
export function useCountdown({ targetTime, start, interval = 0 }: CountdownOptions) {
  const [timeRemaining, setTimeRemaining] = useState(() => getRemainingTimeAsSeconds(targetTime, start));
  useEffect(() => {
    const timer = setInterval(() => {
      const left = getRemainingTimeAsSeconds(targetTime, start);
      if (left >= 0) setTimeRemaining(left);
    }, interval || 1000);
    return () => clearInterval(timer);
  }, [targetTime, start, interval]);
  return { timeRemaining };
}
