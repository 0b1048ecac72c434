import { useEffect, useEffectEvent } from 'react';
import { sameId } from '@/data/ids';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useDiscussionData } from './DiscussionDataContext';
import { useDiscussionParams } from './useDiscussionParams';

/**
 * Who asks about an item while signed out may turn out to be its seller. There is nobody to write to then: the screen
 * closes. Sellers open the conversation with a buyer by its id.
 */
export function useLeaveOwnItem(): boolean {
  const { discussionId, otherUserId } = useDiscussionParams();
  const { seller, userId } = useDiscussionData();
  const isOwnItem = !discussionId && !otherUserId && sameId(seller?.id, userId);
  const closeScreen = useCloseScreen();
  const leave = useEffectEvent(() => {
    if (isOwnItem) closeScreen();
  });
  useEffect(() => leave(), [isOwnItem]);
  return isOwnItem;
}
