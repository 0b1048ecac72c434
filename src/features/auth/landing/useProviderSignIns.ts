import { AuthChannel } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { usePresentError } from '@/frame/usePresentError';
import { useHasLeft } from '@/navigation/useHasLeft';
import { leaveSignedIn } from '../handleSuccessfulLogin';
import { useAppleLoginButton } from '../providers/useAppleLoginButton';
import { useFacebookLogin } from '../providers/useFacebookLogin';
import type { ProviderCallbacks } from '../providers/useFederatedLogin';
import { useGoogleLogin } from '../providers/useGoogleLogin';
import { useAuthFlow } from '../useAuthFlow';

/** Signs people in with an account that they have elsewhere, and leads on from there. */
export function useProviderSignIns() {
  const { originPayload, onSuccessfulAuth } = useAuthFlow();
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  const callbacks = (channel: AuthChannel): ProviderCallbacks => ({
    onSuccess: () => {
      LdAnalyticsAuthShared.trackUserLoggedIn(channel);
      leaveSignedIn(originPayload, onSuccessfulAuth);
    },
    onError: (error) => {
      if (!hasLeft()) presentError({ error });
    },
    onCancel: () => undefined,
  });
  const facebook = useFacebookLogin(callbacks(AuthChannel.Facebook));
  const google = useGoogleLogin(callbacks(AuthChannel.Google));
  const apple = useAppleLoginButton(callbacks(AuthChannel.Apple));

  return {
    Facebook: { start: facebook.login, loading: facebook.loading },
    Google: { start: google.login, loading: google.loading },
    Apple: { start: apple.beginAppleSignIn, loading: apple.appleLoading },
  };
}
