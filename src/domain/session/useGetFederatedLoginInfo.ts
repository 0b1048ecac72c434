import { useGetFederatedLoginInfoLazyQuery } from '@/graphql/generated/sign-in';
import { OS } from '@/platform/device/os';
import type { FederatedProvider } from './FederatedProvider';

const deviceClientType = { android: 'Android', ios: 'iOS' }[OS];

/**
 * Asks the server what a provider needs to know. Each attempt gets a state of its own, which ties the provider's proof
 * to it: without one nobody is sent to the provider.
 */
export function useGetFederatedLoginInfo(
  provider: FederatedProvider,
  { clientType = deviceClientType }: { clientType?: string } = {},
) {
  const [getInfo] = useGetFederatedLoginInfoLazyQuery({ fetchPolicy: 'no-cache' });
  return async () => {
    const { data } = await getInfo({ variables: { clientType, provider } });
    const { scope, state, clientId, redirectUri } = data?.federatedLoginInfo ?? {};
    if (!state) throw new Error('Failed to get federated login info');
    return {
      scope: scope?.flatMap((permission) => permission || []) ?? [],
      state,
      clientId: clientId ?? '',
      redirectUri: redirectUri ?? '',
    };
  };
}
