import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';

/** The refused change that the flow is about, or nothing while a screen without one closes. */
export const useChallengeParams = <Params extends AccountChallenge = AccountChallenge>(
  ...others: (keyof Params)[]
) => useRequiredRouteParams<Params>('mfaRequiredTask', 'onCompleted', ...others);
