import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { awaitedPurchases, purchaseAwaited } from '@/domain/purchase/awaitedPurchases';
import { useNotice } from '@/domain/purchase/useNotice';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { logError } from '@/platform/debugLog';
import { appState } from '@/platform/device/appState';
import { useHasAuthTokens } from '@/state/session/session';

/** Milliseconds until pending payments are checked, doubled each time: approval can take a day. */
const FIRST_DELAY = 10_000;

/**
 * What somebody has paid for and couldn't be confirmed then is looked after at the next start or sign-in, when they
 * come back to the app, and from time to time while a payment is pending.
 */
export function useHandInPurchases() {
  const client = useApolloClient();
  const hasTokens = useHasAuthTokens();
  const { refetch } = useAuthUserContext();
  const tellNotice = useNotice();

  const handIn = useEffectEvent(async () => {
    const { lookAfterPurchases } = await import('@/domain/purchase/lookAfterPurchases');
    const { isBooked, isAwaited } = await lookAfterPurchases(client, tellNotice);
    if (isBooked) refetch(AccountRefreshSource.PREMIUM_LANDING);
    return { isBooked, isAwaited };
  });
  useEffect(() => {
    if (!hasTokens) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const lookAfter = (delay: number) => {
      clearTimeout(timer);
      if (!isOver) timer = setTimeout(look, delay, delay * 2);
    };
    const look = (nextDelay = FIRST_DELAY) =>
      handIn().then(
        ({ isBooked, isAwaited }) => {
          if (isAwaited) lookAfter(isBooked ? FIRST_DELAY : nextDelay);
        },
        (error) => {
          logError(error, 'Handing in purchases');
          lookAfter(nextDelay);
        },
      );
    look();
    const stops = [
      appState.onForeground(() => look()),
      purchaseAwaited.add(() => lookAfter(FIRST_DELAY)),
      // Whoever signs in next has read nothing of them.
      () => awaitedPurchases.clear(),
      () => clearTimeout(timer),
    ];
    return () => {
      isOver = true;
      for (const stop of stops) stop();
    };
  }, [hasTokens]);
}
