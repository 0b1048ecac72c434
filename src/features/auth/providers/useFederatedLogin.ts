import type { AuthChannel } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useAuth } from '@/domain/session/useAuth';
import { type FederatedLoginMutationVariables, useFederatedLoginMutation } from '@/graphql/generated/sign-in';
import { useHasLeft } from '@/navigation/useHasLeft';

/** What the hooks of the three providers take. Who has left the sign-in meanwhile hears nothing. */
export interface ProviderCallbacks {
  onSuccess: () => void;
  onError: (error: unknown) => void;
  onCancel: () => void;
}

/** The last step with every provider: its proof opens a session. Answers false if the sign-in was left meanwhile. */
export function useFederatedLogin(channel: AuthChannel) {
  const { handleSuccessfulAuth } = useAuth();
  const [federatedLogin] = useFederatedLoginMutation({ fetchPolicy: 'no-cache' });
  const hasLeft = useHasLeft();

  return async (proof: FederatedLoginMutationVariables) => {
    if (hasLeft()) return false;
    const { data } = await federatedLogin({ variables: proof });
    if (hasLeft()) return false;
    await handleSuccessfulAuth(data.federatedLogin);
    if (data.federatedLogin.isSignUp) LdAnalyticsAuthShared.trackUserRegistered(channel);
    return true;
  };
}
