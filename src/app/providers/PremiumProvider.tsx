import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { useRefetchAllFeeds } from '@/domain/feed/useRefetchAllFeeds';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { useSetInstrumentationAttributes } from '@/frame/useSetInstrumentationAttributes';
import { useAuthUserLoggedInEffect } from '@/state/session/sessionChanges';

/** Premium members see other feeds than everybody else, and error reports tell of whom they are. */
export function PremiumProvider({ children }: PropsWithChildren) {
  const { user } = useAuthUserContext();
  const isPremiumUser = user?.account?.isPremium === true;
  const setAttributes = useSetInstrumentationAttributes();
  const { refetchAllFeeds } = useRefetchAllFeeds();

  useEffect(() => setAttributes({ isPremiumUser }), [isPremiumUser, setAttributes]);

  // The user isn't known yet at the log-in itself.
  const awaitsUser = useRef(false);
  useAuthUserLoggedInEffect(() => {
    awaitsUser.current = true;
  });
  const greet = useEffectEvent(() => {
    if (awaitsUser.current && isPremiumUser) refetchAllFeeds().catch(() => undefined);
    awaitsUser.current = false;
  });
  const userId = user?.id;
  useEffect(() => {
    if (userId) greet();
  }, [userId]);

  return children;
}
