import {
  useIsJobsApplyFeedImprovementEnabledV2,
  useIsJobsApplyFeedImprovementEnabledV3,
  useIsJobsApplyFeedImprovementEnabledV4,
  useIsJobsApplyFeedImprovementEnabledV5,
} from '@/config/experiments/jobs';
import type { FeedJobRowVariant } from '@/kit/features/jobs/FeedJobRow';

/** The look of job rows that is tried on this person; the latest trial decides. */
export function useFeedJobRowVariant(): { variant: FeedJobRowVariant; numberOfLines: number } {
  const { isJobsApplyFeedImprovementV2NoLogoEnabled } = useIsJobsApplyFeedImprovementEnabledV2();
  const { isJobsApplyFeedImprovementV3Enabled } = useIsJobsApplyFeedImprovementEnabledV3();
  const v4 = useIsJobsApplyFeedImprovementEnabledV4();
  const { isJobsApplyFeedImprovementV5Enabled } = useIsJobsApplyFeedImprovementEnabledV5();

  function chooseVariant(): FeedJobRowVariant {
    if (v4.isJobsApplyFeedImprovementV4NoDateEnabled || v4.isJobsApplyFeedImprovementV4NoEmployerRowEnabled)
      return 'noPostedDateRow';
    if (isJobsApplyFeedImprovementV3Enabled) return 'highlightedLabel';
    return isJobsApplyFeedImprovementV2NoLogoEnabled ? 'noLogo' : 'default';
  }

  return { variant: chooseVariant(), numberOfLines: isJobsApplyFeedImprovementV5Enabled ? 2 : 1 };
}
