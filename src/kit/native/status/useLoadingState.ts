import { createContext, useContext } from 'react';

export enum LDLoadingState {
  NotLoading,
  Loading,
  Successful,
}

interface LoadingContextValue {
  loadingState: LDLoadingState;
  displayMessage?: string;
  descriptionMessage?: string;
  startLoading: (message?: string, description?: string) => void;
  /** Shows success for two seconds; `onHidden` runs after that in any case. */
  setSuccessful: (message?: string, onHidden?: () => void) => void;
  stopLoading: () => void;
}

export const LoadingContext = createContext<LoadingContextValue>({
  loadingState: LDLoadingState.NotLoading,
  startLoading: () => undefined,
  setSuccessful: () => undefined,
  stopLoading: () => undefined,
});

/** The spinner that covers the whole app. Whoever starts it stops it in every case, and before asking anything. */
export const useLoadingState = () => useContext(LoadingContext);
