import { ApolloProvider as ClientProvider } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { createClient } from '@/data/createClient';
import { useForbiddenError } from '@/data/errors/useForbiddenError';
import { ForbiddenRequestScreen } from '@/kit/core/error/ForbiddenRequestScreen';
import { splash } from '@/platform/screen/splash';
import { useAuthUserLoggedOutEffect } from '@/state/session/sessionChanges';
import { openRequestScreen } from './openRequestScreen';

/** Gives all below it the GraphQL client, or nothing but a notice while the server refuses to serve the app. */
export function ApolloProvider({ children }: PropsWithChildren) {
  const [forbiddenError, setForbiddenError] = useForbiddenError();
  const [client] = useState(() =>
    createClient({ openScreen: openRequestScreen, onForbidden: setForbiddenError }),
  );

  // Queries of screens that stay are asked again signed out; the screens show if that fails.
  useAuthUserLoggedOutEffect(() => {
    client.resetStore().catch(() => undefined);
  });

  useEffect(() => {
    if (forbiddenError) splash.hide();
  }, [forbiddenError]);

  if (forbiddenError) return <ForbiddenRequestScreen {...forbiddenError} />;
  return <ClientProvider client={client}>{children}</ClientProvider>;
}
