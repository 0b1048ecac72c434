import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { logError } from '@/platform/debugLog';
import { useHasAuthTokens } from '@/state/session/session';

/** What somebody has paid for and the server doesn't know of yet is booked at the next start or sign-in. */
export function useHandInPurchases() {
  const client = useApolloClient();
  const hasTokens = useHasAuthTokens();
  const { refetch } = useAuthUserContext();

  const handIn = useEffectEvent(async () => {
    const { handInPurchases } = await import('@/domain/purchase/purchase');
    if (await handInPurchases(client)) refetch(AccountRefreshSource.PREMIUM_LANDING);
  });
  useEffect(() => {
    if (hasTokens) handIn().catch((error) => logError(error, 'Handing in purchases'));
  }, [hasTokens]);
}
