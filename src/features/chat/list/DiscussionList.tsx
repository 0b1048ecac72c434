import { useEffect, useEffectEvent, useRef } from 'react';
import { usePremiumChatExperience } from '@/config/experiments/features';
import { sameId } from '@/data/ids';
import { useTransformLinkPreviewToCardProps } from '@/domain/chat/useTransformLinkPreviewToCardProps';
import { Box } from '@/kit/core/Box';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { Spinner } from '@/kit/core/Spinner';
import { LDNavigation } from '@/navigation/LDNavigation';
import { openLink } from '@/navigation/openLink';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useUpdateDiscussionReadStatus } from '../live/useUpdateDiscussionReadStatus';
import { useUnsentMessages } from '../sending/useUnsentMessages';
import { buildChatRows, type DiscussionRow } from './buildChatRows';
import { DiscussionMessageItem } from './DiscussionMessageItem';
import { openSystemAction } from './openSystemAction';
import { useAnnounceMessages } from './useAnnounceMessages';
import { useFailedMessageActions } from './useFailedMessageActions';

/** Stays at the newest message while the reader is there, and else where he is. */
const chatPosition = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 };

export function DiscussionList() {
  const { discussion, userId, hasMore, loadingMore, refetching, onRefetch, onLoadMore } = useDiscussionData();
  const unsent = useUnsentMessages();
  const { premiumChatEnabled } = usePremiumChatExperience();
  const onClickFailed = useFailedMessageActions();
  const { transformLinkToCard } = useTransformLinkPreviewToCardProps({
    onClick: ({ actionPath }) => actionPath && LDNavigation.navigateToActionPath(actionPath),
  });

  const rows = buildChatRows(discussion?.messages ?? [], unsent, {
    currentUserId: userId ?? '',
    googleMapsApiKey: '',
    lastSeenDateString: discussion?.readStatus.find((status) => !sameId(status.userId, userId))?.lastReadDate,
    linkPreviewTransformer: transformLinkToCard,
    actionPathHandler: (target, action) =>
      action ? openSystemAction(action) : openLink(target, { otherSites: 'browser' }),
  });
  useAnnounceMessages(discussion?.messages);
  useUpdateDiscussionReadStatus();

  const list = useRef<FastListRef<DiscussionRow>>(null);
  const lastOwnId = unsent.sending.at(-1)?.id;
  const showNewest = useEffectEvent(() => {
    list.current?.scrollToEnd({ animated: true });
  });
  useEffect(() => {
    if (lastOwnId) showNewest();
  }, [lastOwnId]);

  return (
    <FastList
      ref={list}
      testId="DiscussionList"
      data={rows}
      keyExtractor={({ item }) => item.id}
      getItemType={({ variant }) => variant}
      renderItem={({ item, index }) => (
        <DiscussionMessageItem
          message={item}
          index={index}
          isPremium={premiumChatEnabled}
          onClickFailed={onClickFailed}
        />
      )}
      maintainVisibleContentPosition={chatPosition}
      onStartReached={onLoadMore}
      onStartReachedThreshold={0.5}
      refreshing={refetching}
      onRefresh={() => onRefetch()}
      ListHeaderComponent={
        // Of one height, so that nothing moves when the last page is there.
        <Box cx={{ height: 48, justifyContent: 'center' }}>{hasMore && <Spinner open={loadingMore} />}</Box>
      }
    />
  );
}
