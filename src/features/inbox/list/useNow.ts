import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { MINUTE_MS } from '@/config/format/durations';

/** The time, for a list that tells how long ago things were: it goes on each minute while the screen is seen. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const tick = () => setNow(Date.now());
    tick();
    const timer = setInterval(tick, MINUTE_MS);
    return () => clearInterval(timer);
  }, [isFocused]);
  return now;
}
