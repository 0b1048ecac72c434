import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useHasAuthTokens } from '@/state/session/session';
import { type AuthTokens, login } from '@/state/slices/auth';
import { useAppDispatch } from '@/state/store';
import { useAuthUserContext } from './AuthUserProvider';
import { type EndSessionOptions, endSession } from './endSession';

/** Log-in result, as far as the session needs it. */
type LoginResult = { [Name in keyof AuthTokens]?: string | null };

/** The session: whether somebody is signed in, who, and how that begins and ends. */
export function useAuth() {
  const client = useApolloClient();
  const dispatch = useAppDispatch();
  const { user, loading, refetch } = useAuthUserContext();
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  return {
    user,
    /** Signed in: the user's record may still be loading. */
    isAuthed: useHasAuthTokens(),
    loading: loading || isLoggingOut,
    refetchUser: refetch,

    /** Starts the session: requests are the user's once it has resolved. Rejects an answer that is none. */
    async handleSuccessfulAuth(result: LoginResult | null | undefined) {
      const { jwtToken, refreshToken, djangoToken } = result ?? {};
      if (!jwtToken || !refreshToken || !djangoToken)
        throw new Error('The log-in was answered without a session');
      dispatch(login({ jwtToken, refreshToken, djangoToken }));
    },

    /** Logs out, and leads Home. Rejects while the server can't be reached: the session goes on. */
    async handleLogout(options?: Pick<EndSessionOptions, 'beforeLeaving'>) {
      setIsLoggingOut(true);
      try {
        await endSession(client, options);
      } finally {
        setIsLoggingOut(false);
      }
    },
  };
}
