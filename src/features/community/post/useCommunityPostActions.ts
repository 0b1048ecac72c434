import { type MessageDescriptor, useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { type CommunityPost, useIsOwnPost } from './CommunityPost';
import { postActionsMessages as messages } from './postActions.messages';
import { useCommunityRemoveActions } from './useCommunityRemoveActions';
import { useCommunityReportActions } from './useCommunityReportActions';
import { useShareCommunityPost } from './useShareCommunityPost';

export interface CommunityPostActionsOptions {
  post: CommunityPost;
  /** The question, when the post is a reply. */
  parentPost?: CommunityPost;
}

interface Choice {
  label: MessageDescriptor;
  run: () => unknown;
  isDestructive?: true;
}

/** What can be done with a post depends on what it is, and who wrote it. */
export function useCommunityPostActions({ post, parentPost }: CommunityPostActionsOptions) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const { sharePost } = useShareCommunityPost(post);
  const { removePost, removeReply, hideReply } = useCommunityRemoveActions({
    parentPost,
    communityPostId: post.id,
  });
  const { reportPost, reportUser } = useCommunityReportActions({
    communityPostId: post.id,
    parentId: post.parentId,
    posterId: String(post.poster?.userId ?? ''),
  });
  const isOwn = useIsOwnPost(post);
  const isBelowOwn = useIsOwnPost(parentPost);

  const ownQuestion: Choice[] = [{ label: messages.removePost, run: removePost, isDestructive: true }];
  const ownReply: Choice[] = [{ label: messages.removeReply, run: removeReply, isDestructive: true }];
  const hiding: Choice[] = [{ label: messages.hideReply, run: hideReply, isDestructive: true }];
  const othersQuestion: Choice[] = [{ label: messages.reportPost, run: reportPost }];
  const othersReply: Choice[] = [
    ...(isBelowOwn ? hiding : []),
    { label: messages.reportReply, run: reportPost },
  ];
  const own = post.parentId ? ownReply : ownQuestion;
  const others = [
    ...(post.parentId ? othersReply : othersQuestion),
    { label: messages.reportUser, run: reportUser },
  ];

  return {
    showActionSheet() {
      const choices: Choice[] = [
        { label: messages.share, run: sharePost },
        ...(isOwn ? own : others),
        { label: messages.cancel, run: () => undefined },
      ];
      show(
        {
          options: choices.map(({ label }) => formatMessage(label)),
          destructiveButtonIndex: choices.findIndex(({ isDestructive }) => isDestructive),
          cancelButtonIndex: choices.length - 1,
        },
        (index) => choices[index]?.run(),
      );
    },
  };
}
