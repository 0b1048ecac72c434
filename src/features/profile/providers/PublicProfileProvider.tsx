import { NetworkStatus } from '@apollo/client';
import { createContext, type PropsWithChildren, useEffect } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { type PublicProfileQuery, usePublicProfileQuery } from '@/graphql/generated/profiles';
import { isValidUserId } from '@/kit/native/validation/validators';

interface PublicProfileContextValue {
  data?: PublicProfileQuery;
  error?: Error;
  loading: boolean;
  refetching: boolean;
  /** Settles when the answer has arrived, also when that is a failure: `error` tells. */
  refetch: () => Promise<void>;
}

export const PublicProfileContext = createContext<PublicProfileContextValue>({
  loading: false,
  refetching: false,
  refetch: async () => {},
});

interface PublicProfileProviderProps extends PropsWithChildren {
  userId: string | number;
}

/** Loads what everybody may know of a person or business. */
export function PublicProfileProvider({ userId, children }: PublicProfileProviderProps) {
  const skip = !isValidUserId(userId);
  const query = usePublicProfileQuery({
    variables: { userId: Number(userId) },
    skip,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const { data, error, loading, networkStatus } = query;

  useEffect(() => {
    if (error) LdAnalyticsDebug.logApolloError(error, 'network', 'Failed to get public profile');
  }, [error]);

  async function refetch() {
    if (!skip) await query.refetch().catch(() => undefined);
  }

  return (
    <PublicProfileContext
      value={{ data, error, loading, refetching: networkStatus === NetworkStatus.refetch, refetch }}
    >
      {children}
    </PublicProfileContext>
  );
}
