import { HelpArticleId } from '@/config/HelpArticleId';
import type { CommunityPostFragment } from '@/graphql/generated/community';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CommunityRoute } from '@/navigation/routes/community';
import { CoreRoute } from '@/navigation/routes/core';
import type { ParamsOf } from '@/navigation/routes/route';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { usePostPrefillData } from './usePostPrefillData';

type OpenedPost = ParamsOf<typeof CommunityRoute.CommunityPostDetails> & {
  prefillPost?: CommunityPostFragment;
};

/** The moves between the screens of the community, and into them. */
export function useCommunityNavigation() {
  const { navigate } = useStackNavigation();
  const { setPostPrefillData } = usePostPrefillData();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  return {
    navigateToCommunityBrowse: () =>
      openInHomeTab(CoreRoute.HomeTabNavigator, { screen: CommunityRoute.CommunityFeed, params: {} }),
    /** The post's record stays out of the address. */
    navigateToCommunityPost: ({ prefillPost, ...params }: OpenedPost) => {
      setPostPrefillData(prefillPost);
      navigate(CommunityRoute.CommunityPostDetails, params);
    },
    navigateToCreatePost: (params: ParamsOf<typeof CommunityRoute.CreateCommunityPost> = {}) =>
      navigate(CommunityRoute.CreateCommunityPost, params),
    navigateToMyCommunityPosts: () => navigate(CommunityRoute.MyCommunityPosts),
    navigateToCommunitySearchFeed: (params: object) =>
      openInHomeTab(CommunityRoute.CommunitySearchFeed, params),
    navigateToCommunityGuidelines: () => navigateToHelpArticle(HelpArticleId.CommunityGuidelines),
    navigateToMyAnswersNeeded: () => navigate(CommunityRoute.MyAnswersNeeded),
    navigateToSavedPosts: () => navigate(CommunityRoute.SavedPosts),
  };
}
