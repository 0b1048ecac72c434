import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { CommunityRoute } from '@/navigation/routes/community';
import type { CommunityPost } from './CommunityPost';

/** Opens a question from a list: what the list knows of it is shown at once. */
export function useOpenPost(post: CommunityPost, onOpen?: () => void) {
  const { name } = useScreen();
  const { navigateToCommunityPost } = useCommunityNavigation();
  return (options: { autofocusCommentInput?: true } = {}) => {
    onOpen?.();
    navigateToCommunityPost({
      communityPostId: post.id,
      prefillPost: post,
      isComingFromAnswersNeededScreen: name === CommunityRoute.MyAnswersNeeded,
      ...options,
    });
  };
}
