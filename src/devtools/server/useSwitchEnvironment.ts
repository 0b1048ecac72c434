import { useApolloClient } from '@apollo/client/react';
import { endSession } from '@/domain/session/endSession';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { setEnvironment } from '@/state/slices/core';
import { store } from '@/state/store';

/** Signs out first: the next server must neither get this one's session nor show what this one has answered. */
export function useSwitchEnvironment() {
  const client = useApolloClient();
  return async (environment: string) => {
    if (selectHasAuthTokens(store.getState())) await endSession(client, { leavesServer: true });
    store.dispatch(setEnvironment(environment));
    // Screens that can't be loaded from the new server say so themselves.
    client.resetStore().catch(() => undefined);
  };
}
