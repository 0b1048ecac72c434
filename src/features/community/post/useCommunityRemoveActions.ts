import { useIntl } from 'react-intl';
import { usePresentError } from '@/frame/usePresentError';
import { useRemoveCommunityPostMutation } from '@/graphql/generated/community';
import { CommunityPostRemoveAction } from '@/graphql/generated/schema';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { CommunityRoute } from '@/navigation/routes/community';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { appendRemovedPost } from '@/state/slices/community';
import { useAppDispatch } from '@/state/store';
import type { CommunityPost } from './CommunityPost';
import { postActionsMessages as messages } from './postActions.messages';
import { changePostInCache } from './postInCache';

interface RemovedPost {
  /** The question, when the post is a reply. */
  parentPost?: CommunityPost;
  communityPostId: string;
}

const { RemovePost, HidePost } = CommunityPostRemoveAction;

/** Deletes what somebody wrote themselves, and hides what others wrote below their question. */
export function useCommunityRemoveActions({ parentPost, communityPostId }: RemovedPost) {
  const { formatMessage } = useIntl();
  const { name } = useScreen();
  const dispatch = useAppDispatch();
  const closeScreen = useCloseScreen();
  const { showToast } = useProvideToast();
  const presentError = usePresentError();
  const [remove] = useRemoveCommunityPostMutation();

  async function removePost() {
    try {
      await remove({ variables: { input: { communityPostId, action: RemovePost } } });
    } catch (error) {
      return presentError({ error });
    }
    dispatch(appendRemovedPost({ communityPostId }));
    showToast({ title: formatMessage(messages.postRemoved) });
    if (name === CommunityRoute.CommunityPostDetails) closeScreen();
  }

  const takeReplyAway = (action: CommunityPostRemoveAction) => async () => {
    try {
      await remove({
        variables: { input: { parentId: parentPost?.id, communityPostId, action } },
        update: (cache) => {
          if (!parentPost) return;
          const countLess = changePostInCache(parentPost, ({ replyCount }) => ({
            replyCount: Math.max(0, (replyCount ?? 0) - 1),
          }));
          countLess(cache);
        },
      });
    } catch (error) {
      return presentError({ error });
    }
    dispatch(appendRemovedPost({ communityPostId }));
    showToast({ title: formatMessage(messages.replyRemoved) });
  };

  return { removePost, removeReply: takeReplyAway(RemovePost), hideReply: takeReplyAway(HidePost) };
}
