import { useEffect, useEffectEvent } from 'react';
import {
  clearFailedMessage,
  clearLocalMessage,
  type LocalMessage,
  selectFailedMessages,
  selectLocalMessages,
} from '@/state/slices/messages';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { withoutDelivered } from './withoutDelivered';

const none: readonly LocalMessage[] = [];

/** What the user has written and the server doesn't have yet, in the order of writing. */
export function useUnsentMessages() {
  const dispatch = useAppDispatch();
  const { conversationKey: discussionId, discussion } = useDiscussionData();
  const sending = useAppSelector((state) => selectLocalMessages(state)[discussionId]) ?? none;
  const failed = useAppSelector((state) => selectFailedMessages(state)[discussionId]) ?? none;

  const copies = [...failed, ...sending];
  const unsent = new Set(withoutDelivered(copies, discussion?.messages ?? []));
  const deliveredIds = copies.filter((copy) => !unsent.has(copy)).map(({ id }) => id);

  const forget = useEffectEvent((messageId: string) => {
    dispatch(clearLocalMessage({ discussionId, messageId }));
    dispatch(clearFailedMessage({ discussionId, messageId }));
  });
  const delivered = deliveredIds.join();
  useEffect(() => {
    if (delivered) delivered.split(',').forEach(forget);
  }, [delivered]);

  return {
    sending: sending.filter((copy) => unsent.has(copy)),
    failed: failed.filter((copy) => unsent.has(copy)),
  };
}
