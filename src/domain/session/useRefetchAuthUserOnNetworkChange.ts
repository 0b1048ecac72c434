import { useEffect, useEffectEvent, useRef } from 'react';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useAppState } from '@/platform/device/appState';
import { useNetInfoContext } from '@/platform/network/network';
import { useHasAuthTokens } from '@/state/session/session';
import { selectNetworkRequests } from '@/state/slices/network';
import { useAppSelector } from '@/state/store';

/**
 * Loads a user who is still missing, once each time that the connection has come back: the phone's, or the server's,
 * of which the phone knows nothing and other requests tell.
 */
export function useRefetchAuthUserOnNetworkChange(
  hasUser: boolean,
  refetch: (source: AccountRefreshSource) => void,
) {
  const isOffline = useNetInfoContext().isConnected === false;
  const isServerLost = useAppSelector(selectNetworkRequests).at(-1)?.status === 'network-error';
  const isCutOff = isOffline || isServerLost;
  const isActive = useAppState() === 'active';
  const isMissing = useHasAuthTokens() && !hasUser;
  const wasCutOff = useRef(false);
  const reload = useEffectEvent(() => refetch(AccountRefreshSource.NETWORK_STATE_REFRESH));

  useEffect(() => {
    if (isCutOff) wasCutOff.current = true;
    if (isCutOff || !wasCutOff.current || !isActive || !isMissing) return;
    wasCutOff.current = false;
    reload();
  }, [isCutOff, isActive, isMissing]);
}
