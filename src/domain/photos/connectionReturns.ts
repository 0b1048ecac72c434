import { network } from '@/platform/network/network';

const PAUSE = 1000;
const LONGEST_WAIT = 30_000;

const isOffline = () => network.current()?.isConnected === false;

/** Waits for the connection: answers true when it is worth trying again, false when it stays away. */
export const connectionReturns = (): Promise<boolean> =>
  new Promise((resolve) => {
    const settle = () => {
      clearTimeout(timer);
      stop();
      resolve(!isOffline());
    };
    const timer = setTimeout(settle, isOffline() ? LONGEST_WAIT : PAUSE);
    const stop = network.subscribe(() => {
      if (!isOffline()) settle();
    });
  });
