import { useRoute } from '@react-navigation/native';
import type { NavigationPayload } from '@/navigation/router/types';
import { useRouteParams } from '@/navigation/useRouteParams';
import { openAuthScreenWithOriginalPayload } from './openAuthScreens';
import type { AuthFlowParams } from './originPayload';

/** What the screens of the sign-in know of how it began. */
export function useAuthFlow() {
  const { originPayload, onSuccessfulAuth } = useRouteParams<AuthFlowParams>();
  const { details }: Partial<NavigationPayload> = useRoute().params ?? {};
  const redirectedFrom = details?.metaData.redirectedFrom;
  const flow = { originPayload, onSuccessfulAuth };
  return {
    ...flow,
    /** The screen that somebody wanted to open; empty when he wanted to sign in. */
    originScreenRoute: redirectedFrom?.route ?? '',
    openNext: (route: string, params: AuthFlowParams = flow) =>
      openAuthScreenWithOriginalPayload(route, params, { redirectedFrom }),
  };
}
