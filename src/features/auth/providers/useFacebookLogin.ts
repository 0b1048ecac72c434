import { AuthChannel } from '@/analytics/auth/authNames';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { FederatedProvider } from '@/domain/session/FederatedProvider';
import { facebookProof } from '@/domain/session/facebookProof';
import { useGetFederatedLoginInfo } from '@/domain/session/useGetFederatedLoginInfo';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { facebookLogin } from '@/platform/services/signInFacebook';
import { type ProviderCallbacks, useFederatedLogin } from './useFederatedLogin';

export function useFacebookLogin({ onSuccess, onError, onCancel }: ProviderCallbacks) {
  const getLoginInfo = useGetFederatedLoginInfo(FederatedProvider.Facebook);
  const federatedLogin = useFederatedLogin(AuthChannel.Facebook);

  const { run: login, loading } = useSingleAction(async () => {
    try {
      const { scope, state, redirectUri } = await getLoginInfo();
      const response = await facebookLogin.login({ scope, nonce: state });
      if (facebookLogin.isCancelledResponse(response)) return onCancel();
      if (await federatedLogin({ redirectUri, state, ...facebookProof(response.token) })) onSuccess();
    } catch (error) {
      LdAnalyticsDebug.logJSError(error, 'Failed Facebook login.');
      onError(error);
    }
  });

  return { login, loading };
}
