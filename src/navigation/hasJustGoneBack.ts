import { navigationRef } from './navigationRef';
import { LD_NAVIGATION_LOCK_EXPIRE_MS } from './router/NavigationLock';

const WAYS_BACK = new Set(['GO_BACK', 'POP', 'POP_TO_TOP']);
/** Nobody reads what has come up, and presses it, in less time. */
const SHORTEST_READING_MS = 500;

let lastReturn = Number.NEGATIVE_INFINITY;

navigationRef.addListener('__unsafe_action__', ({ data: { action } }) => {
  if (WAYS_BACK.has(action.type)) lastReturn = performance.now();
});

/**
 * Whether a screen was closed a moment ago, and what lay below it has come to lie under the finger. It has to be asked
 * at every press: this file runs, and listens, from the first time on. The next way back needs no reading: for it, only
 * the end of a double tap comes too soon.
 */
export const hasJustGoneBack = (isWayBack: boolean) =>
  performance.now() - lastReturn < (isWayBack ? LD_NAVIGATION_LOCK_EXPIRE_MS : SHORTEST_READING_MS);
