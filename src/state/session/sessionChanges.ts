import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { selectHasAuthTokens } from '../slices/auth';
import type { RootState } from '../store';

type SessionChange = 'logged-in' | 'logged-out';

/** Follows the store itself, so that the callback runs with the change and not a render later. */
function useSessionChange(onChange: (change: SessionChange) => void) {
  const store = useStore<RootState>();
  const report = useEffectEvent(onChange);

  useEffect(() => {
    let wasLoggedIn = selectHasAuthTokens(store.getState());
    return store.subscribe(() => {
      const isLoggedIn = selectHasAuthTokens(store.getState());
      if (isLoggedIn === wasLoggedIn) return;
      wasLoggedIn = isLoggedIn;
      report(isLoggedIn ? 'logged-in' : 'logged-out');
    });
  }, [store]);
}

export function useAuthUserLoggedInEffect(callback: () => void) {
  useSessionChange((change) => change === 'logged-in' && callback());
}

export function useAuthUserLoggedOutEffect(callback: () => void) {
  useSessionChange((change) => change === 'logged-out' && callback());
}

export function useOnSessionStateChangeHandler({ handler, skip }: { handler: () => void; skip?: boolean }) {
  useSessionChange(() => {
    if (!skip) handler();
  });
}
