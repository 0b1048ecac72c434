import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useAction } from '@/frame/useAction';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { actionIconOverhang } from '@/kit/core/screen/ActionIcon';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { CommunityRoute } from '@/navigation/routes/community';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { selectRemovedCommunityPosts } from '@/state/slices/community';
import { useAppSelector } from '@/state/store';
import { useIsOwnPost } from '../post/CommunityPost';
import { CommunityPostCard } from '../post/CommunityPostCard';
import { CommunityPostSave } from '../post/CommunityPostSave';
import { useCommunityPostSaveButton } from '../post/useCommunityPostSaveButton';
import { buildPostRows, type PostRow } from './buildPostRows';
import { CommunityAddReplyFooter } from './CommunityAddReplyFooter';
import { CommunityPostDetailNoContent } from './CommunityPostDetailNoContent';
import { CommunityPostNoRepliesEmptyState } from './CommunityPostNoRepliesEmptyState';
import { CommunityPostReply } from './CommunityPostReply';
import { detailsMessages as messages } from './details.messages';
import { useCommunityPost } from './useCommunityPost';
import { useLocalReplies } from './useLocalReplies';
import { useScrollToReply } from './useScrollToReply';

const NAME = CommunityRoute.CommunityPostDetails;

/** A question with its replies, and where to add one. */
export function CommunityPostDetailsScreen() {
  const params = useScreenParams(NAME, 'communityPostId');
  useScreenEvents(NAME);
  return params ? <CommunityPostDetails {...params} /> : null;
}

function CommunityPostDetails({
  communityPostId,
  replyId,
  autofocusCommentInput = false,
  isComingFromAnswersNeededScreen = false,
}: ParamsOf<typeof NAME>) {
  const { formatMessage } = useIntl();
  const list = useRef<FastListRef<PostRow>>(null);
  const post = useCommunityPost(communityPostId);
  const { parentPost, error, isGone, refetch } = post;
  const refresh = useAction(() => refetch());
  const isPoster = useIsOwnPost(parentPost);
  const { saveButtonEnabled } = useCommunityPostSaveButton();
  const { handleNewReply, localReplies, lastLocalReplyId } = useLocalReplies({
    existingReplies: post.replies,
    parentId: communityPostId,
  });
  const removed = useAppSelector(selectRemovedCommunityPosts);
  const rows = buildPostRows({ parentPost, replies: post.replies, localReplies, removed, replyId });
  const { setListReady } = useScrollToReply({
    list,
    rows,
    targetId: lastLocalReplyId ?? replyId,
    pageCursor: post.pageCursor,
    loadMore: post.loadMore,
  });
  const isShown = parentPost !== undefined && !isGone;

  const renderRow = (row: PostRow) => {
    if (row.type === 'post') return <CommunityPostCard post={row.post} interactive={false} includeDMButton />;
    if (row.type === 'no_replies') return <CommunityPostNoRepliesEmptyState isPoster={isPoster} />;
    return (
      <CommunityPostReply
        post={row.reply}
        parentPost={row.parentPost}
        highlight={row.highlight}
        isLocalOnly={row.isLocalOnly}
      />
    );
  };

  const failure = error && (
    <ErrorState
      error={error}
      actions={[
        {
          label: formatMessage(messages.retry),
          isRetry: true,
          onPress: () => refetch().catch(() => undefined),
        },
      ]}
    />
  );

  return (
    <Screen name={NAME} testId={NAME}>
      <TitledHeader
        rightAction={
          saveButtonEnabled &&
          isShown &&
          !isPoster && <CommunityPostSave post={parentPost} cx={actionIconOverhang.right} />
        }
      />
      {isGone || (error && !parentPost) ? (
        <ScreenContent cx={{ justifyContent: 'center' }}>
          {isGone ? <CommunityPostDetailNoContent /> : failure}
        </ScreenContent>
      ) : (
        <FastList
          ref={list}
          data={rows}
          keyExtractor={({ type, id }) => `${type}:${id}`}
          getItemType={({ type }) => type}
          renderItem={({ item }) => renderRow(item)}
          refreshing={post.refreshing}
          onRefresh={refresh.run}
          onEndReached={post.loadMore}
          onEndReachedThreshold={0.5}
          hasMoreItems={post.pageCursor !== undefined}
          isLoadingMore={post.isLoading}
          ListFooterComponent={failure}
          onLoad={setListReady}
          keyboardShouldPersistTaps="handled"
          testId={`${NAME}.List`}
        />
      )}
      {isShown && (
        <CommunityAddReplyFooter
          parentPost={parentPost}
          autoFocus={autofocusCommentInput}
          isComingFromAnswersNeededScreen={isComingFromAnswersNeededScreen}
          onSuccessfulSend={(reply) => {
            if (!handleNewReply(reply)) refetch().catch(() => undefined);
          }}
        />
      )}
    </Screen>
  );
}
