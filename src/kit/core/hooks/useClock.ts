import { useSyncExternalStore } from 'react';
import { MINUTE_MS } from '@/config/format/durations';
import { createListeners } from '@/platform/createListeners';

const minutes = createListeners();
let timer: ReturnType<typeof setInterval> | undefined;
let count = 0;

function onMinute(listener: () => void) {
  const remove = minutes.add(listener);
  count += 1;
  timer ??= setInterval(minutes.tell, MINUTE_MS);
  return () => {
    remove();
    count -= 1;
    if (count > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/**
 * What `read` makes of the time, such as "5 minutes ago", kept true while it is on screen. Read straight in a component
 * it would stay as first drawn: the compiler takes it to depend on the date alone. One timer serves all, and only those
 * whose text has changed are drawn again.
 */
export const useClock = <T extends string | number | undefined>(read: () => T): T =>
  useSyncExternalStore(onMinute, read);
