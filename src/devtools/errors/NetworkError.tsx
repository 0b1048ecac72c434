import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider, useLazyQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { FtueDictionaryDocument } from '@/graphql/generated/app';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { Spinner } from '@/kit/core/Spinner';

interface NetworkErrorProps {
  onSuccess: () => void;
}

/** A client that answers without a server: first with a failure, then as if nothing had been. */
function createFlakyClient() {
  let tries = 0;
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        tries += 1;
        if (tries === 1) return observer.error(new Error('An error occurred'));
        observer.next({ data: { ftueDictionary: null } });
        observer.complete();
      }),
  );
  return new ApolloClient({ link, cache: new InMemoryCache() });
}

/** A request that fails, and succeeds at the next try. */
export function NetworkError({ onSuccess }: NetworkErrorProps) {
  const [client] = useState(createFlakyClient);
  return (
    <ApolloProvider client={client}>
      <NetworkErrorComponent onSuccess={onSuccess} />
    </ApolloProvider>
  );
}

function NetworkErrorComponent({ onSuccess }: NetworkErrorProps) {
  const [load, { data, error, refetch }] = useLazyQuery(FtueDictionaryDocument, {
    notifyOnNetworkStatusChange: true,
  });
  useEffect(() => {
    load().catch(() => undefined);
  }, [load]);
  const hasSucceeded = data !== undefined;
  const succeed = useEffectEvent(onSuccess);
  useEffect(() => {
    if (hasSucceeded) succeed();
  }, [hasSucceeded]);

  if (!error) return <Spinner />;
  return (
    <Box cx={{ flex: 1, justifyContent: 'center' }}>
      <ErrorState
        title="Network Error"
        description="This error happened because of a network or backend issue"
        icon="vesskin"
        error={error}
        actions={[
          { variant: 'primary', label: 'Try again', onPress: () => void refetch().catch(() => undefined) },
        ]}
      />
    </Box>
  );
}
