import { useEffect, useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/createListeners';

let questions = 0;
const listeners = createListeners();

function count(change: number) {
  questions += change;
  listeners.tell();
}

/**
 * For a screen that asks something on behalf of a request: the spinner of that request covers every screen, and comes
 * back once the question is gone.
 */
export function useHideSpinners() {
  useEffect(() => {
    count(1);
    return () => count(-1);
  }, []);
}

export const useAreSpinnersHidden = () => useSyncExternalStore(listeners.add, () => questions > 0);
