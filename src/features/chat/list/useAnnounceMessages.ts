import { useEffect, useRef } from 'react';
import { sameId } from '@/data/ids';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import type { Messages } from '../discussion/transformDiscussion';

/** Reads out what the other person writes while the conversation is open. */
export function useAnnounceMessages(messages: Messages = []) {
  const { setMessage } = useAccessibility();
  const { otherUserProfile, userId } = useDiscussionData();
  const newest = messages[0];
  const knownId = useRef(newest?.id);

  useEffect(() => {
    if (!newest || newest.id === knownId.current) return;
    knownId.current = newest.id;
    if (sameId(newest.senderId, userId)) return;
    const text = newest.text || newest.metadata?.systemMessageContext?.titleText;
    setMessage([otherUserProfile?.name, text].filter(Boolean).join(': '));
  }, [newest?.id]);
}
