import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { FastListRef } from '@/kit/core/list/FastList';
import { useSetScrollAwayScrollViewRef } from '@/kit/core/screen/useSetScrollAwayScrollViewRef';
import { useProvideFeed } from './FeedContext';

export interface FeedGridHandle {
  scrollToTop: (animated?: boolean) => void;
  isAtTop: () => boolean;
}

/** The ref for the list that draws the surrounding feed, which header, tab and screen can then scroll. */
export function useFeedList<Row>(gridRef: Ref<FeedGridHandle> | undefined) {
  const { beginsAnew } = useProvideFeed();
  const list = useRef<FastListRef<Row>>(null);
  useSetScrollAwayScrollViewRef(list);
  useImperativeHandle(gridRef, () => ({
    scrollToTop: (animated = true) => list.current?.scrollToOffset({ offset: 0, animated }),
    isAtTop: () => (list.current?.getAbsoluteLastScrollOffset() ?? 0) <= 0,
  }));
  useEffect(() => {
    // A list that is being pulled down stands above its top, and would hide that it refreshes.
    const isBelowTop = (list.current?.getAbsoluteLastScrollOffset() ?? 0) > 0;
    if (beginsAnew && isBelowTop) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [beginsAnew]);
  return list;
}
