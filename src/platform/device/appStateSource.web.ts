import { createListeners } from '../createListeners';
import type { AppStateStatus } from './appStateSource';

const page = globalThis.document;
const changeListeners = createListeners<[state: AppStateStatus]>();
let state: AppStateStatus = page?.hidden ? 'background' : 'active';

/** What the phone's system would tell; tests and the development menu call it too. */
export const setAppState = (next: AppStateStatus): void => {
  if (next === state) return;
  state = next;
  changeListeners.tell(next);
};

page?.addEventListener('visibilitychange', () => setAppState(page.hidden ? 'background' : 'active'));

export const currentAppState = (): AppStateStatus => state;
export const onAppStateChange = changeListeners.add;
/** Memory warnings don't exist in browsers. */
export const onMemoryWarning = () => () => undefined;
