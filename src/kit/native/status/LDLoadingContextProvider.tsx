import { type ReactNode, useState } from 'react';
import { LDFullScreenSpinner } from './LDFullScreenSpinner';
import { useAreSpinnersHidden } from './useHideSpinners';
import { LDLoadingState, LoadingContext } from './useLoadingState';

const SUCCESS_DURATION = 2000;

interface Request {
  loadingState: LDLoadingState;
  displayMessage?: string;
  descriptionMessage?: string;
}

const idle: Request = { loadingState: LDLoadingState.NotLoading };

export function LDLoadingContextProvider({ children }: { children: ReactNode }) {
  const [request, setRequest] = useState(idle);
  const isHidden = useAreSpinnersHidden();

  const startLoading = (displayMessage?: string, descriptionMessage?: string) =>
    setRequest({ loadingState: LDLoadingState.Loading, displayMessage, descriptionMessage });

  const setSuccessful = (displayMessage?: string, onHidden?: () => void) => {
    const success: Request = { loadingState: LDLoadingState.Successful, displayMessage };
    setRequest(success);
    setTimeout(() => {
      // Another spinner may have started since: leave it.
      setRequest((shown) => (shown === success ? idle : shown));
      onHidden?.();
    }, SUCCESS_DURATION);
  };

  const stopLoading = () => setRequest(idle);

  return (
    <LoadingContext value={{ ...request, startLoading, setSuccessful, stopLoading }}>
      {children}
      {request.loadingState !== LDLoadingState.NotLoading && !isHidden && (
        <LDFullScreenSpinner
          isSuccessful={request.loadingState === LDLoadingState.Successful}
          message={request.displayMessage}
          description={request.descriptionMessage}
        />
      )}
    </LoadingContext>
  );
}
