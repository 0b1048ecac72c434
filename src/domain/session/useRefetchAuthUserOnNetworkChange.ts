import { useEffect, useEffectEvent, useRef } from 'react';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useAppState } from '@/platform/appState';
import { useNetInfoContext } from '@/platform/network';
import { useHasAuthTokens } from '@/state/session/session';

/** Loads a user who is still missing, once each time that the connection has come back. */
export function useRefetchAuthUserOnNetworkChange(
  hasUser: boolean,
  refetch: (source: AccountRefreshSource) => void,
) {
  const { isConnected } = useNetInfoContext();
  const isActive = useAppState() === 'active';
  const isMissing = useHasAuthTokens() && !hasUser;
  const wasOffline = useRef(false);
  const reload = useEffectEvent(() => refetch(AccountRefreshSource.NETWORK_STATE_REFRESH));

  useEffect(() => {
    if (isConnected === false) wasOffline.current = true;
    if (!isConnected || !wasOffline.current || !isActive || !isMissing) return;
    wasOffline.current = false;
    reload();
  }, [isConnected, isActive, isMissing]);
}
