import { usePremiumChatExperience } from '@/config/experiments/features';
import { sameId } from '@/data/ids';
import { useTransformLinkPreviewToCardProps } from '@/domain/chat/useTransformLinkPreviewToCardProps';
import { DiscussionRequestStatus } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { LostPage } from '@/kit/core/list/LostPage';
import { useNextPage } from '@/kit/core/list/useNextPage';
import { Spinner } from '@/kit/core/Spinner';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useUpdateDiscussionReadStatus } from '../live/useUpdateDiscussionReadStatus';
import { useMessageModal } from '../reactions/useMessageModal';
import { useUnsentMessages } from '../sending/useUnsentMessages';
import { buildChatRows } from './buildChatRows';
import { ConversationList } from './ConversationList';
import { DiscussionMessageItem } from './DiscussionMessageItem';
import { useAnnounceMessages } from './useAnnounceMessages';
import { useFailedMessageActions } from './useFailedMessageActions';
import { useSystemActions } from './useSystemActions';

export function DiscussionList() {
  const { discussion, discussionRequest, isAllowedInteraction, userId, ...data } = useDiscussionData();
  const isOpen =
    isAllowedInteraction &&
    (!discussionRequest || discussionRequest.status === DiscussionRequestStatus.Accepted);
  const unsent = useUnsentMessages();
  const { premiumChatEnabled } = usePremiumChatExperience();
  const onClickFailed = useFailedMessageActions();
  const openModal = useMessageModal();
  const { openSystemAction } = useSystemActions();
  const { transformLinkToCard } = useTransformLinkPreviewToCardProps({
    onClick: ({ actionPath }) => actionPath && LDNavigation.navigateToActionPath(actionPath),
  });

  const rows = buildChatRows(discussion?.messages ?? [], unsent, {
    currentUserId: userId ?? '',
    googleMapsApiKey: '',
    lastSeenDateString: discussion?.readStatus.find((status) => !sameId(status.userId, userId))?.lastReadDate,
    linkPreviewTransformer: transformLinkToCard,
    actionPathHandler: (_, action) => action && openSystemAction(action),
  });
  const olderPage = useNextPage({
    load: data.onLoadMore,
    end: discussion?.messages.at(-1)?.id ?? '',
    hasMore: data.hasMore,
    refreshing: data.refetching,
    isEmpty: false,
  });
  useAnnounceMessages(discussion?.messages, unsent.failed.length);
  useUpdateDiscussionReadStatus();

  return (
    <ConversationList
      testId="DiscussionList"
      rows={rows}
      keyExtractor={({ item }) => item.id}
      renderRow={(row, index) => (
        <DiscussionMessageItem
          message={row}
          index={index}
          name={data.otherUserProfile?.name}
          isPremium={premiumChatEnabled}
          onClickFailed={onClickFailed}
          openModal={isOpen ? openModal : undefined}
        />
      )}
      // The header's height is fixed, so that nothing moves when the last page is there.
      header={
        olderPage.isLost ? (
          <LostPage onRetry={olderPage.retry} />
        ) : (
          <Box cx={{ height: 48, justifyContent: 'center' }}>{data.loadingMore && <Spinner />}</Box>
        )
      }
      onStartReached={olderPage.onEndReached}
      refreshing={data.refetching}
      onRefresh={() => data.onRefetch()}
      shownKey={unsent.sending.at(-1)?.id}
    />
  );
}
