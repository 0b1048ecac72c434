import { useRoute } from '@react-navigation/native';
import type { NavigationPayload } from '@/navigation/router/types';
import type { SignInParams } from '@/navigation/useAuthNavigation';
import { useRouteParams } from '@/navigation/useRouteParams';
import { openAuthScreenWithOriginalPayload } from './openAuthScreens';
import type { AuthFlowParams } from './originPayload';

/** What the sign-in is for: a guarded screen, a move that the router refused, or a button's own action. */
export function useAuthFlow() {
  const { redirect, onSuccessfulAuth, ...known } = useRouteParams<SignInParams & AuthFlowParams>();
  const { details }: Partial<NavigationPayload> = useRoute().params ?? {};
  const redirectedFrom = details?.metaData.redirectedFrom;
  const originPayload =
    known.originPayload ?? redirectedFrom?.payload ?? (redirect && { props: { redirect } });
  const flow = { originPayload, onSuccessfulAuth };
  return {
    ...flow,
    email: known.email ?? '',
    /** Route of the move that the router refused. */
    originScreenRoute: redirectedFrom?.route ?? '',
    /** Opens another screen of the sign-in, which has to know as well what it is for. */
    openNext: (route: string, params: AuthFlowParams = flow) =>
      openAuthScreenWithOriginalPayload(route, params, { redirectedFrom }),
  };
}
