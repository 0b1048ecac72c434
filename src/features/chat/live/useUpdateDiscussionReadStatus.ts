import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useUpdateReadDateMutation } from '@/graphql/generated/chat';
import { useAppState } from '@/platform/device/appState';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Tells the other side how far the user has read: only what stands before their eyes counts. */
export function useUpdateDiscussionReadStatus() {
  const { discussion, otherUserProfile } = useDiscussionData();
  const { sendLocalRealtime } = useRealtimeConnection();
  const [updateReadDate] = useUpdateReadDateMutation();
  const reportedDate = useRef<string>(undefined);
  const isFocused = useIsFocused();
  const isSeen = useAppState() === 'active' && isFocused;

  const report = useEffectEvent(async (lastPostDate: string) => {
    if (!discussion || !otherUserProfile?.id || reportedDate.current === lastPostDate) return;
    reportedDate.current = lastPostDate;
    try {
      await updateReadDate({
        variables: {
          input: { discussionId: discussion.id, userId: String(otherUserProfile.id), lastPostDate },
        },
      });
      sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
    } catch {
      // Read status that couldn't be sent is reported at the next look at the conversation.
      reportedDate.current = undefined;
    }
  });

  const lastPostDate = discussion?.lastPostDate;
  useEffect(() => {
    if (isSeen && lastPostDate) report(lastPostDate);
  }, [isSeen, lastPostDate, otherUserProfile?.id]);
}
