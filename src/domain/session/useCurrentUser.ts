import { useAuthUserContext } from './AuthUserProvider';

/** The signed-in user, and how their record loads. */
export function useCurrentUser() {
  const { user, loading, error, refetch } = useAuthUserContext();
  return { user, loading, errorLoadingUser: error, refetchUser: refetch };
}
