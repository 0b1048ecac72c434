import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { sameId } from '@/data/ids';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import type { Messages } from '../discussion/transformDiscussion';
import { photoMessage, statusMessages } from '../messages/messageKinds.messages';

/** Reads out what the other person writes while the conversation is open, and that an own message has failed. */
export function useAnnounceMessages(messages: Messages = [], failedCount = 0) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const { otherUserProfile, userId } = useDiscussionData();
  const newest = messages[0];
  const knownId = useRef(newest?.id);

  const announceNewest = useEffectEvent(() => {
    if (!newest || newest.id === knownId.current) return;
    knownId.current = newest.id;
    if (sameId(newest.senderId, userId)) return;
    const { systemMessageContext, place, photos } = { ...newest.metadata };
    const text = newest.text || systemMessageContext?.titleText || place?.name;
    const photo = photos && formatMessage(photoMessage);
    setMessage([otherUserProfile?.name, text || photo].filter(Boolean).join(': '));
  });
  const newestId = newest?.id;
  useEffect(() => {
    if (newestId) announceNewest();
  }, [newestId]);

  const knownFailures = useRef(failedCount);
  const announceFailure = useEffectEvent(() => {
    if (failedCount > knownFailures.current) setMessage(formatMessage(statusMessages.failed));
    knownFailures.current = failedCount;
  });
  useEffect(() => {
    if (failedCount !== knownFailures.current) announceFailure();
  }, [failedCount]);
}
