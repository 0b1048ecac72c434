import type { RealtimeClient } from '@/platform/network/realtime';
import { selectHeartbeatInterval, setLastHeartbeatTime } from '@/state/slices/realtime';
import { store } from '@/state/store';

const USUAL_INTERVAL = 60_000;

const getInterval = () => selectHeartbeatInterval(store.getState()) ?? USUAL_INTERVAL;

/** Asks the service now and then whether it still hears the app, and notes when it last did. */
export function keepHeartbeat({ connection }: RealtimeClient) {
  let timer: ReturnType<typeof setTimeout> | undefined = setTimeout(beat, getInterval());

  async function beat() {
    if (connection.state === 'connected') {
      const isHeard = await connection.ping().then(
        () => true,
        () => false,
      );
      if (isHeard) store.dispatch(setLastHeartbeatTime(Date.now()));
    }
    if (!timer) return;
    // Another interval, chosen while the answer was awaited, has set a timer of its own.
    clearTimeout(timer);
    timer = setTimeout(beat, getInterval());
  }

  let interval = getInterval();
  const stopWatching = store.subscribe(() => {
    if (interval === getInterval()) return;
    interval = getInterval();
    clearTimeout(timer);
    if (timer) timer = setTimeout(beat, interval);
  });

  return () => {
    stopWatching();
    clearTimeout(timer);
    timer = undefined;
  };
}
