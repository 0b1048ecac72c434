import { type DependencyList, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { createListeners } from '../createListeners';
import { type AppStateStatus, currentAppState, onAppStateChange, onMemoryWarning } from './appStateSource';

const returns = createListeners();
let wasInBackground = currentAppState() === 'background';

onAppStateChange((state) => {
  // iOS passes through "inactive" for every system dialog: only the background counts as having left.
  if (state === 'background') wasInBackground = true;
  if (state !== 'active' || !wasInBackground) return;
  wasInBackground = false;
  returns.tell();
});

/** Calls back each time the app returns from the background. */
const onForeground = returns.add;

export const appState = {
  current: currentAppState,
  onChange: onAppStateChange,
  onForeground,
  onMemoryWarning,
};

/** "active" while the app is in the foreground. */
export const useAppState = (): AppStateStatus => useSyncExternalStore(onAppStateChange, currentAppState);

/** Calls back each time the app returns to the foreground, not on mount. */
export const useAppStateActive = (callback: () => void): void => {
  const latest = useEffectEvent(callback);
  useEffect(() => onForeground(() => latest()), []);
};

/** As `useAppStateActive`, for a callback that shall keep the values of its dependencies' last change. */
export const useAppDidComeToForegroundCallback = (
  callback: () => void,
  dependencies: DependencyList = [],
): void => {
  const kept = useRef({ callback, dependencies });
  useEffect(() => {
    const isUnchanged = dependencies.every((value, index) =>
      Object.is(value, kept.current.dependencies[index]),
    );
    if (!isUnchanged) kept.current = { callback, dependencies };
  });
  useEffect(() => onForeground(() => kept.current.callback()), []);
};
