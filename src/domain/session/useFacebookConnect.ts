import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useConnectFacebookAccountMutation } from '@/graphql/generated/account';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { facebookLogin } from '@/platform/services/signInFacebook';
import { FederatedProvider } from './FederatedProvider';
import { facebookProof } from './facebookProof';
import { useCurrentUser } from './useCurrentUser';
import { useGetFederatedLoginInfo } from './useGetFederatedLoginInfo';

/** Links the signed-in user's Facebook account, which counts as a verification. */
export function useFacebookConnect({ onError }: { onError: (error: unknown) => void }) {
  const getLoginInfo = useGetFederatedLoginInfo(FederatedProvider.Facebook);
  const [connect] = useConnectFacebookAccountMutation({ fetchPolicy: 'no-cache' });
  const { refetchUser } = useCurrentUser();

  return {
    /** Connects Facebook. Never rejects. People who cancel there are told nothing. */
    async connectFacebook(): Promise<{ success: boolean }> {
      try {
        const { scope, state } = await getLoginInfo();
        const response = await facebookLogin.login({ scope, nonce: state });
        if (facebookLogin.isCancelledResponse(response)) return { success: false };
        await connect({ variables: facebookProof(response.token) });
      } catch (error) {
        LdAnalyticsDebug.logJSError(error, 'Failed to connect Facebook to account.');
        onError(error);
        return { success: false };
      }
      refetchUser(AccountRefreshSource.FACEBOOK_CONNECT);
      return { success: true };
    },
  };
}
