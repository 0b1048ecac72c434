import { useIntl } from 'react-intl';
import { inOrderOfChoice } from '@/data/cache/inOrderOfChoice';
import { usePresentError } from '@/frame/usePresentError';
import { useSaveCommunityPostMutation } from '@/graphql/generated/community';
import { CommunityPostSaveAction } from '@/graphql/generated/schema';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { CommunityRoute } from '@/navigation/routes/community';
import type { CommunityPost } from './CommunityPost';
import { postActionsMessages as messages } from './postActions.messages';
import { changePostInCache } from './postInCache';

/** Names by which the server knows where a question was saved. */
export const CommunitySaveSource = {
  CommunityFeed: 'COMMUNITY_FEED',
  CommunityPostDetails: 'COMMUNITY_THREAD',
  CommunityFollowing: 'COMMUNITY_FOLLOWING_THREAD_FEED',
  Missing: 'MISSING',
} as const;

const sources: Partial<Record<string, string>> = {
  [CommunityRoute.CommunityFeed]: CommunitySaveSource.CommunityFeed,
  [CommunityRoute.CommunityPostDetails]: CommunitySaveSource.CommunityPostDetails,
  [CommunityRoute.SavedPosts]: CommunitySaveSource.CommunityFollowing,
};

/** Puts a question aside or back. The list of saved ones keeps it until it is loaded again. */
export function useCommunityPostSaving({ post }: { post: CommunityPost }) {
  const { formatMessage } = useIntl();
  const { name } = useScreen();
  const { alwaysLight } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const presentError = usePresentError();
  const [save] = useSaveCommunityPostMutation();
  return {
    /** Saves the question or takes that back; never rejects. */
    handleSave: async () => {
      const hasSaved = !post.hasSaved;
      const action = hasSaved ? CommunityPostSaveAction.SavePost : CommunityPostSaveAction.UnsavePost;
      const source = sources[name] ?? CommunitySaveSource.Missing;
      try {
        await save({
          variables: { input: { communityPostId: post.id, action, source } },
          optimisticResponse: { saveCommunityPost: { __typename: 'SuccessResponse', success: true } },
          ...inOrderOfChoice(
            `save ${post.id}`,
            changePostInCache(post, () => ({ hasSaved })),
          ),
        });
        showToast({
          icon: <CheckOutlined htmlColor={alwaysLight} />,
          title: formatMessage(hasSaved ? messages.saved : messages.unsaved),
        });
      } catch (error) {
        presentError({ error });
      }
    },
  };
}
