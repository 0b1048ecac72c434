import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';

/** Pause after the sign-in, in which the screen below asks what the server knows of its new user. */
const PAUSE = 1000;
const LONGEST_WAIT = 5000;

const sleep = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Answers that left the server before a change, but come after it, would take it back on the screen. */
async function untilAnswered(client: ApolloClient) {
  const isAsking = () => [...client.getObservableQueries()].some((query) => query.getCurrentResult().loading);
  for (let waited = 0; waited < LONGEST_WAIT && isAsking(); waited += 100) await sleep(100);
}

/**
 * Runs what only signed-in people can ask for. Others sign in first; if they decline, nothing runs and the promise
 * stays pending.
 */
export function useAfterSignIn() {
  const client = useApolloClient();
  const { navigateToAuth } = useAuthNavigation();
  return <Result>(run: () => Promise<Result>): Promise<Result> => {
    if (selectHasAuthTokens(store.getState())) return run();
    return new Promise((resolve, reject) => {
      const runLater = async () => {
        await sleep(PAUSE);
        await untilAnswered(client);
        return run();
      };
      navigateToAuth({ onSuccessfulAuth: () => void runLater().then(resolve, reject) });
    });
  };
}
