import { useEffect, useEffectEvent } from 'react';
import { interrupt } from '@/frame/interrupt';

/** Opens a screen by itself if there is a reason to. Answers whether it did. */
export type TakeOver = () => boolean | Promise<boolean>;

let hasRun = false;

/** Tries one after the other until one has something to show, once in each run of the app. */
export function useSequentialTakeOvers(takeOvers: readonly TakeOver[], readiness: readonly boolean[]) {
  const isReady = readiness.every(Boolean);
  const run = useEffectEvent(async () => {
    if (hasRun) return;
    hasRun = true;
    await interrupt(async () => {
      for (const takeOver of takeOvers) {
        if (await takeOver()) return true;
      }
      return false;
    });
  });
  useEffect(() => {
    if (isReady) run().catch(() => undefined);
  }, [isReady]);
}
