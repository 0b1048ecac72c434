import { AuthChannel } from '@/analytics/auth/authNames';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { FederatedProvider } from '@/domain/session/FederatedProvider';
import { useGetFederatedLoginInfo } from '@/domain/session/useGetFederatedLoginInfo';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { googleSignIn } from '@/platform/services/signInGoogle';
import { handleGoogleError } from './handleGoogleError';
import { type ProviderCallbacks, useFederatedLogin } from './useFederatedLogin';

/** Google knows the app by two ids: the device's, and the website's for the code that the server exchanges. */
export function useGoogleLogin({ onSuccess, onError, onCancel }: ProviderCallbacks) {
  const getDeviceInfo = useGetFederatedLoginInfo(FederatedProvider.Google);
  const getWebInfo = useGetFederatedLoginInfo(FederatedProvider.Google, { clientType: 'web' });
  const federatedLogin = useFederatedLogin(AuthChannel.Google);

  async function chooseAccount(scopes: readonly string[], webClientId: string, iosClientId: string) {
    await googleSignIn.configure({
      scopes,
      webClientId,
      iosClientId,
      offlineAccess: true,
      forceCodeForRefreshToken: true,
    });
    // Google would sign people in with the same account again, without asking them.
    await googleSignIn.revokeAccess().catch(() => undefined);
    await googleSignIn.hasPlayServices();
    return googleSignIn.signIn();
  }

  const { run: login, loading } = useSingleAction(async () => {
    try {
      const [device, { state, redirectUri, clientId }] = await Promise.all([getDeviceInfo(), getWebInfo()]);
      const { serverAuthCode } = await chooseAccount(device.scope, clientId, device.clientId);
      if (await federatedLogin({ state, redirectUri, code: serverAuthCode })) onSuccess();
    } catch (error) {
      handleGoogleError(error, onCancel, (failure) => {
        LdAnalyticsDebug.logJSError(failure, 'Failed Google login.');
        onError(failure);
      });
    }
  });

  return { login, loading };
}
