import { useIntl } from 'react-intl';
import { usePresentError } from '@/frame/usePresentError';
import { useReplyToCommunityPostMutation } from '@/graphql/generated/community';
import { useHaptic } from '@/kit/core/hooks/useHaptic';
import { useExposureTracker } from '@/state/exposure/useExposureTracker';
import { appendAddressedPost } from '@/state/slices/community';
import { useAppDispatch } from '@/state/store';
import { ANSWERS_NEEDED_BANNER_EXPOSURE_CONFIG } from '../feed/exposures';
import type { CommunityPost } from '../post/CommunityPost';
import { changePostInCache } from '../post/postInCache';
import { detailsMessages as messages } from './details.messages';

interface SendReplyOptions {
  parentPost: CommunityPost;
  isComingFromAnswersNeededScreen: boolean;
}

const onlyToDisable = { ...ANSWERS_NEEDED_BANNER_EXPOSURE_CONFIG, skip: true };

/** Answers a question. `sendReply` gives the id of the reply, and rejects once people have read why it failed. */
export function useSendReply({ parentPost, isComingFromAnswersNeededScreen }: SendReplyOptions) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const presentError = usePresentError();
  const { hapticFeedback } = useHaptic();
  const { disableExposureKey } = useExposureTracker(onlyToDisable);
  const [reply, { loading: isSending }] = useReplyToCommunityPostMutation();

  async function sendReply(description: string): Promise<string> {
    hapticFeedback('medium');
    try {
      const { data } = await reply({
        variables: { input: { parentId: parentPost.id, description } },
        update: changePostInCache(parentPost, ({ replyCount }) => ({ replyCount: (replyCount ?? 0) + 1 })),
      });
      const { communityPostId } = data.replyToCommunityPost;
      if (!communityPostId) throw new Error(formatMessage(messages.failedToGetReplyId));
      // The banner that asks for answers isn't needed any more once somebody has given one.
      if (isComingFromAnswersNeededScreen) disableExposureKey();
      dispatch(appendAddressedPost({ communityPostId: parentPost.id }));
      hapticFeedback('success');
      return communityPostId;
    } catch (error) {
      hapticFeedback('error');
      presentError({ error });
      throw error;
    }
  }

  return { sendReply, isSending };
}
