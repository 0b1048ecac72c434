import { useFacebookLogin } from './useFacebookLogin';

export interface LoginButtonOptions {
  onSuccess: () => void;
  onCancel?: () => void;
  onClick?: () => void;
  onFailure?: (error: unknown) => void;
}

/** The log-in with Facebook as `AuthProviderSelection` takes it. */
export function useFacebookLoginButton({ onSuccess, onCancel, onClick, onFailure }: LoginButtonOptions) {
  const { login, loading } = useFacebookLogin({
    onSuccess,
    onCancel: () => onCancel?.(),
    onError: (error) => onFailure?.(error),
  });
  return {
    facebookLoading: loading,
    async beginFacebookSignIn() {
      if (loading) return undefined;
      onClick?.();
      await login();
      return undefined;
    },
  };
}
