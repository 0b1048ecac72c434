import { PushPopStackAnimationOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { CommunityActionPath, CommunityRoute } from '@/navigation/routes/community';

/** What neighbors ask each other. Its home page stands among the verticals. */
export const communityScreens: ScreenTable = {
  [CommunityRoute.CommunityPostDetails]: {
    signedOut: true,
    load: () =>
      import('@/features/community/details/CommunityPostDetailsScreen').then(
        (module) => module.CommunityPostDetailsScreen,
      ),
    address: { path: CommunityActionPath.CommunityPostDetails, query: ['replyId'] },
    // An answer that is being written stays with its question when a link opens another one.
    identifiedBy: ['communityPostId'],
    options: PushPopStackAnimationOptions,
  },
  [CommunityRoute.CreateCommunityPost]: {
    load: () =>
      import('@/features/community/create/CreateCommunityPostScreen').then(
        (module) => module.CreateCommunityPostScreen,
      ),
    address: { path: CommunityActionPath.CreateCommunityPost },
    options: PushPopStackAnimationOptions,
  },
  [CommunityRoute.MyCommunityPosts]: {
    load: () =>
      import('@/features/community/lists/MyCommunityPostsScreen').then(
        (module) => module.MyCommunityPostsScreen,
      ),
    address: { path: CommunityActionPath.MyCommunityPosts },
    options: PushPopStackAnimationOptions,
  },
  [CommunityRoute.MyAnswersNeeded]: {
    load: () =>
      import('@/features/community/lists/MyAnswersNeededScreen').then(
        (module) => module.MyAnswersNeededScreen,
      ),
    address: { path: CommunityActionPath.MyAnswersNeeded },
    options: PushPopStackAnimationOptions,
  },
  [CommunityRoute.SavedPosts]: {
    load: () =>
      import('@/features/community/lists/SavedCommunityPostsScreen').then(
        (module) => module.SavedCommunityPostsScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
};
