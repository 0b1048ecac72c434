import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { CommunityElementNames, CommunityEventNames } from './communityNames';

/** What people do with the questions of their neighbors. */
export function useCommunityAnalytics() {
  const { name } = useScreen();
  const log = (elementName: CommunityElementNames, details?: { post_saved: boolean }) =>
    logEvent(CommunityEventNames.CommunityUIEvent, {
      screen_name: name,
      action_type: AnalyticsActionType.Click,
      element_name: elementName,
      ...details,
    });
  return {
    trackItemDetailCommunityWidgetClick: () => log(CommunityElementNames.ItemDetailsWidget),
    trackNoPostBarkloCtaClick: () => log(CommunityElementNames.NoPostBarkloCta),
    trackSaveToggled: (elementName: CommunityElementNames, isSaved: boolean) =>
      log(elementName, { post_saved: isSaved }),
    /** Reports a vote for a post: `isSaved` is about the post, the vote is in the element's name. */
    trackUpVoteToggled: (elementName: CommunityElementNames, isSaved: boolean) =>
      log(elementName, { post_saved: isSaved }),
  };
}
