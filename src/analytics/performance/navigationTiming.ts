import { setPerformance } from '@/state/slices/performance';
import { store } from '@/state/store';

/** A tab that was open before mounts nothing: its start must not count for a later screen. */
const LONGEST_MOVE = 5000;

let pendingStart: number | undefined;

const operations = {
  /** Call it right before moving to a screen: the developers' overlay tells how long the move took. */
  startNavigationTracking: (route: string, from?: string): void => {
    performance.mark(`Navigation to ${route}`, { detail: { from } });
    pendingStart = performance.now();
  },
};

export const usePerformanceNavigationTracking = () => operations;

/** When the move began that led to the screen which asks; each move is answered once. */
export const takeNavigationStart = (): number | undefined => {
  const start = pendingStart;
  pendingStart = undefined;
  return start !== undefined && performance.now() - start < LONGEST_MOVE ? start : undefined;
};

type Milestone = 'navigationLoading' | 'navigationCache' | 'navigationReady';

export const reportNavigation = (milestone: Milestone, start: number): void => {
  store.dispatch(setPerformance({ [milestone]: performance.now() - start }));
};
