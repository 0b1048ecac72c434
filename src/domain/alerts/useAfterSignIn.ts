import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';

/** Pause after the sign-in, until the screen below has learned what the server knows of its new user. */
const PAUSE = 1000;

/**
 * Runs what only signed-in people can ask for. Others sign in first; if they decline, nothing runs and the promise
 * stays pending.
 */
export function useAfterSignIn() {
  const { navigateToAuth } = useAuthNavigation();
  return <Result>(run: () => Promise<Result>): Promise<Result> => {
    if (selectHasAuthTokens(store.getState())) return run();
    return new Promise((resolve, reject) =>
      navigateToAuth({ onSuccessfulAuth: () => setTimeout(() => run().then(resolve, reject), PAUSE) }),
    );
  };
}
