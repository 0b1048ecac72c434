import type { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useLogOnce } from '@/analytics/useLogOnce';
import type { MfaType } from '@/graphql/generated/schema';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';

const { trackInlineChallengeUiEventShow, trackInlineChallengeUiEventClick } = LdAnalyticsAuthShared;

/** Logs what a screen of the challenge shows, and answers what logs the rest. */
export function useChallengeEvents(screen: AuthScreen, type: MfaType, shown: readonly AuthScreenElement[]) {
  const { challengeContext, challengeId } = useInlineChallengeCoordination();
  const show = (element: AuthScreenElement) =>
    trackInlineChallengeUiEventShow(screen, element, type, challengeContext, challengeId);

  useLogOnce(() => shown.forEach(show), [type, challengeContext, challengeId].join());

  return {
    show,
    click: (element: AuthScreenElement) =>
      trackInlineChallengeUiEventClick(screen, element, type, challengeContext, challengeId),
  };
}
