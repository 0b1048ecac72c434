import { inOrderOfChoice } from '@/data/cache/inOrderOfChoice';
import { usePresentError } from '@/frame/usePresentError';
import { useVoteOnCommunityPostMutation } from '@/graphql/generated/community';
import { CommunityPostVoteAction } from '@/graphql/generated/schema';
import type { CommunityPost } from './CommunityPost';
import { changePostInCache } from './postInCache';

const { AddUpVote, RemoveUpVote } = CommunityPostVoteAction;

const changes: Partial<Record<CommunityPostVoteAction, number>> = { [AddUpVote]: 1, [RemoveUpVote]: -1 };

export const updateUpVoteCount = (action: CommunityPostVoteAction) => (count: number) =>
  count + (changes[action] ?? 0);

/** Shows a vote at once, and takes it back if the server refuses it. */
export function useCommunityPostVoting({ post }: { post: CommunityPost }) {
  const presentError = usePresentError();
  const [vote] = useVoteOnCommunityPostMutation();
  return {
    /** Sends the vote; never rejects. */
    handleVote: async (action: CommunityPostVoteAction) => {
      const hasUpVoted = action === AddUpVote;
      const update = changePostInCache(post, (known) =>
        // The vote may be counted already by an answer that came meanwhile.
        Boolean(known.hasUpVoted) === hasUpVoted
          ? {}
          : { hasUpVoted, upVoteCount: updateUpVoteCount(action)(known.upVoteCount ?? 0) },
      );
      try {
        await vote({
          variables: { input: { communityPostId: post.id, parentId: post.parentId, action } },
          optimisticResponse: { voteOnCommunityPost: { __typename: 'SuccessResponse', success: true } },
          ...inOrderOfChoice(`vote ${post.id}`, update),
        });
      } catch (error) {
        presentError({ error });
      }
    },
  };
}
