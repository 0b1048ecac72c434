import { useEffect, useRef } from 'react';
import type { SwipeableHandle } from '@/kit/core/swipeable/Swipeable';
import { useOnFocus } from '@/navigation/useOnFocus';

/** Closes a swiped row, so that it doesn't stand open when people come back, nor for another item. */
export function useCloseOnBlur(itemId: string) {
  const row = useRef<SwipeableHandle>(null);
  useOnFocus(undefined, () => row.current?.close());
  useEffect(() => {
    if (itemId) row.current?.close();
  }, [itemId]);
  return row;
}
