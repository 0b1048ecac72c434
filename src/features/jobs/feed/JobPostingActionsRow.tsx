import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { useBottomTab } from '@/frame/bottom-tab/BottomTabProvider';
import { getTabBarAnimationDuration, TabBarEasing } from '@/frame/bottom-tab/tabBarAnimation';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { BottomActionButton } from '@/kit/core/BottomActionButton';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { useJobPostingNavigation } from '../posting/useJobPostingNavigation';
import { usePostJobAnalytics } from '../posting/usePostJobAnalytics';
import { useUserJobListingsData } from '../posting/useUserJobListingsData';
import { jobPostingActionsMessages as messages } from './jobPostingActions.messages';

/** Buttons for employers, above the tab bar and in step with it. */
export function JobPostingActionsRow({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { totalHeight } = useBottomTabBarStyle();
  const { showBottomTabBar } = useBottomTab();
  const { hasJobListings } = useUserJobListingsData();
  const hasNewColors = useExperiment('vert-jobs-fab-color').get('isNewColorEnabled');
  const isFlowSimplified = useExperiment('vert-jobs-simplify-post-flow').get(
    'job_post_simplify_flow_enabled',
  );
  const isIntroductionForNewcomers = useExperiment('gext_post_flow_ftux_variant').get('enabled');
  const { trackPostAJobClick, trackJobPostStartedBrazeEvent } = usePostJobAnalytics();
  const { navigateToMyJobs, navigateToPostJobOverview, navigateToPostJobValueProps } =
    useJobPostingNavigation();

  function postAJob() {
    trackJobPostStartedBrazeEvent();
    trackPostAJobClick();
    if (isFlowSimplified || (hasJobListings && isIntroductionForNewcomers)) navigateToPostJobOverview();
    else navigateToPostJobValueProps();
  }

  return (
    <BottomActionButton
      showButton={showBottomTabBar}
      offset={-totalHeight}
      duration={getTabBarAnimationDuration()}
      easing={TabBarEasing}
      primaryCTA={{
        label: formatMessage(messages.postAJob),
        icon: PostNewListingOutlined,
        onClick: postAJob,
        color: hasNewColors ? 'green' : 'plain',
      }}
      secondaryCTA={
        hasJobListings
          ? {
              label: formatMessage(messages.myJobs),
              onClick: navigateToMyJobs,
              color: hasNewColors ? 'plain' : 'green',
            }
          : undefined
      }
      testId={testId}
    />
  );
}
