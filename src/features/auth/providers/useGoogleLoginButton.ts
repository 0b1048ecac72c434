import type { LoginButtonOptions } from './useFacebookLoginButton';
import { useGoogleLogin } from './useGoogleLogin';

/** The log-in with Google as `AuthProviderSelection` takes it. */
export function useGoogleLoginButton({ onSuccess, onCancel, onClick, onFailure }: LoginButtonOptions) {
  const { login, loading } = useGoogleLogin({
    onSuccess,
    onCancel: () => onCancel?.(),
    onError: (error) => onFailure?.(error),
  });
  return {
    googleLoading: loading,
    async beginGoogleSignIn() {
      if (loading) return undefined;
      onClick?.();
      await login();
      return undefined;
    },
  };
}
