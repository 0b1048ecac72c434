import type { AppStateStatus } from './appStateSource';

type Listener = (state: AppStateStatus) => void;

const page = globalThis.document;
const changeListeners = new Set<Listener>();
const memoryListeners = new Set<Listener>();
let state: AppStateStatus = page?.hidden ? 'background' : 'active';

/** What the phone's system would tell; tests and the development menu call it too. */
export const setAppState = (next: AppStateStatus): void => {
  if (next === state) return;
  state = next;
  for (const listener of changeListeners) listener(next);
};

export const warnOfLowMemory = (): void => {
  for (const listener of memoryListeners) listener(state);
};

page?.addEventListener('visibilitychange', () => setAppState(page.hidden ? 'background' : 'active'));

const subscribe = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const currentAppState = (): AppStateStatus => state;
export const onAppStateChange = subscribe(changeListeners);
export const onMemoryWarning = subscribe(memoryListeners);
