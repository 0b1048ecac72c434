import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

/** Its value is one of these, though the package's type says any text. */
export const currentAppState = () => (AppState.currentState ?? 'unknown') as AppStateStatus;

export const onAppStateChange = (listener: (state: AppStateStatus) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

/** The system is short of memory and may end the app. */
export const onMemoryWarning = (listener: (state: AppStateStatus) => void): (() => void) => {
  const subscription = AppState.addEventListener('memoryWarning', () => listener(currentAppState()));
  return () => subscription.remove();
};
