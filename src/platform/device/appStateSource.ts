import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

export const currentAppState = (): AppStateStatus => AppState.currentState;

export const onAppStateChange = (listener: (state: AppStateStatus) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

/** The system is short of memory and may end the app. */
export const onMemoryWarning = (listener: (state: AppStateStatus) => void): (() => void) => {
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => subscription.remove();
};
