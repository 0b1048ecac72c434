import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import { type GetAuthUserQuery, type MeFragment, useGetAuthUserQuery } from '@/graphql/generated/session';
import type { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useAuthTokens, useHasAuthTokens } from '@/state/session/session';
import { setUser } from '@/state/slices/auth';
import { useAppDispatch } from '@/state/store';
import { useRefetchAuthUserOnNetworkChange } from './useRefetchAuthUserOnNetworkChange';

export type User = MeFragment;

interface AuthUserContextValue {
  /** Loading user: true while somebody is signed in whose record is on its way, and during a reload. */
  loading: boolean;
  user?: User;
  /** Error of the last load. */
  error?: Error;
  /** Reloads the user. Settles when that has ended, also when it failed: `error` tells. */
  refetch: (source: AccountRefreshSource) => Promise<void>;
}

const AuthUserContext = createContext<AuthUserContextValue>({ loading: false, refetch: async () => {} });

export const useAuthUserContext = () => useContext(AuthUserContext);

/** Missing user: without this error account screens would wait for ever. */
const missingUser = new Error('Nobody belongs to the session');

/** Loads the signed-in user, and tries again once the phone is back online. */
export function AuthUserProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useHasAuthTokens();
  const query = useGetAuthUserQuery({
    skip: !isLoggedIn,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { httpOptions: { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true } },
  });
  // Failed reloads leave the record as it was. The client's own previous answer may be the last user's.
  const [knownData, setKnownData] = useState<GetAuthUserQuery>();
  const data = isLoggedIn ? (query.data ?? knownData) : undefined;
  if (data !== knownData) setKnownData(data);
  const user = data?.me ?? undefined;
  const error = query.error ?? (data && !user ? missingUser : undefined);

  async function refetch(source: AccountRefreshSource) {
    try {
      await query.refetch();
    } catch {
      LdAnalyticsAuth.trackAccountRefetchFailure({
        source,
        authenticated: isLoggedIn,
        user: Boolean(user),
        auth_token: isLoggedIn,
        refresh_token: isLoggedIn,
      });
    }
  }

  // Sessions change what belongs to the user, and one who couldn't be loaded may be now.
  const { jwtToken } = useAuthTokens();
  const loadForSession = useEffectEvent(() => {
    if (isLoggedIn && !query.loading) query.refetch().catch(() => undefined);
  });
  useEffect(() => loadForSession(), [jwtToken]);

  const userId = user && String(user.id);
  useEffect(() => {
    dispatch(setUser(userId ? { id: userId } : undefined));
    if (userId) LdAnalyticsAuth.setUserId(userId);
  }, [userId, dispatch]);

  useRefetchAuthUserOnNetworkChange(Boolean(user), refetch);

  return (
    <AuthUserContext value={{ loading: query.loading, user, error, refetch }}>{children}</AuthUserContext>
  );
}
