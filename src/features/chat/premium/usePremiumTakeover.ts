import { useManuallyLogExposureEffect } from '@/config/experiments/useExperiment';
import { WEEK_SECONDS } from '@/config/format/durations';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { usePremiumNavigation } from '@/domain/premium/usePremiumNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { interrupt } from '@/frame/interrupt';
import { LDNavigation } from '@/navigation/LDNavigation';
import { logError } from '@/platform/debugLog';
import { LDRunner } from '@/state/runner/LDRunner';
import { useIsPayingUser } from './useIsPayingUser';

export const PREMIUM_TAKEOVER_ENGAGEMENT_INTERVAL_KEY = 'PREMIUM_TAKEOVER_ENGAGEMENT_INTERVAL_KEY';

/** Once a week at most, people who don't pay come to the page of the membership without having asked for it. */
export function usePremiumTakeover() {
  const hasUser = Boolean(useCurrentUser().user);
  const isPaying = useIsPayingUser();
  const isOff = useProviderFtue().getValue('premiumTakeOversOff', true);
  const mayBeOffered = hasUser && !isPaying && !isOff;
  // Only people who can meet the page are counted: the others would spoil what the experiment measures.
  const { config } = useManuallyLogExposureEffect(mayBeOffered, 'premium_weekly_takeover_lp');
  const { landingPageTitle, sortKey, isInsideChat } = config.value;
  const { navigateToPremium } = usePremiumNavigation();
  return {
    /** Whether the page comes up a moment after a message, not on leaving the chat. */
    isInsideChat,
    performWeeklyPremiumTakeover() {
      if (!mayBeOffered) return;
      interrupt(() =>
        LDRunner(PREMIUM_TAKEOVER_ENGAGEMENT_INTERVAL_KEY).runFunc({ timeBetweenRuns: WEEK_SECONDS }, () =>
          // Navigation may still be closing the chat.
          LDNavigation.performWhenAvailable(() =>
            navigateToPremium({ pageTitle: landingPageTitle, sortKey }),
          ),
        ),
      ).catch((error) => logError(error, 'Premium takeover'));
    },
  };
}
