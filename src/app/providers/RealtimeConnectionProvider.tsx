import { useApolloClient } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { openRealtimeConnection } from '@/data/realtime/openRealtimeConnection';
import { RealtimeConnectionContext } from '@/data/realtime/useRealtimeConnection';
import { useIsLoggedIn } from '@/state/session/session';

/** Keeps the signed-in user's connection. The next user gets one of their own. */
export function RealtimeConnectionProvider({ children }: PropsWithChildren) {
  const client = useApolloClient();
  const isLoggedIn = useIsLoggedIn();
  const [isConnected, setIsConnected] = useState(false);

  useEffect(
    () => (isLoggedIn ? openRealtimeConnection(client, setIsConnected) : undefined),
    [client, isLoggedIn],
  );

  return <RealtimeConnectionContext value={isConnected}>{children}</RealtimeConnectionContext>;
}
