import { AuthChannel } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { usePresentError } from '@/frame/usePresentError';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useAppleLoginButton } from '../providers/useAppleLoginButton';
import { useFacebookLogin } from '../providers/useFacebookLogin';
import type { ProviderCallbacks } from '../providers/useFederatedLogin';
import { useGoogleLogin } from '../providers/useGoogleLogin';
import { useLeaveSignedIn } from '../useLeaveSignedIn';

/** Signs people in with an account that they have elsewhere, and leads on from there. */
export function useProviderSignIns() {
  const leaveSignedIn = useLeaveSignedIn();
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  const callbacks = (channel: AuthChannel): ProviderCallbacks => ({
    onSuccess: () => {
      LdAnalyticsAuthShared.trackUserLoggedIn(channel);
      leaveSignedIn();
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
