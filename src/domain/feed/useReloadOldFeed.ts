import { useEffect, useRef } from 'react';
import { useAppStateActive } from '@/platform/device/appState';

const HOUR = 3_600_000;

/** Asks anew for a feed from long ago when the app comes back: "Today" stands over what has ended yesterday. */
export function useReloadOldFeed(isAnswered: boolean, reload: () => Promise<void>) {
  const answeredAt = useRef<number>(undefined);
  useEffect(() => {
    if (isAnswered) answeredAt.current = Date.now();
  }, [isAnswered]);
  useAppStateActive(() => {
    if (answeredAt.current && Date.now() - answeredAt.current > HOUR) void reload();
  });
}
