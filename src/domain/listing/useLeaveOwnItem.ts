import { useEffect, useEffectEvent } from 'react';
import { sameId } from '@/data/ids';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { useAppSelector } from '@/state/store';

/** Own items can't be bought: people who turn out to be the seller when they sign in are led back. */
export function useLeaveOwnItem(sellerId: string | number | null | undefined): boolean {
  const isOwnItem = sameId(sellerId, useAppSelector(selectSessionUserId));
  const closeScreen = useCloseScreen();
  const leave = useEffectEvent(() => {
    if (isOwnItem) closeScreen();
  });
  useEffect(() => leave(), [isOwnItem]);
  return isOwnItem;
}
