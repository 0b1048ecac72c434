import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { SwipeableHandle } from '@/kit/core/swipeable/Swipeable';

/** For a row that can be swiped: it doesn't stand open when people come back, nor for another item. */
export function useCloseOnBlur(itemId: string) {
  const row = useRef<SwipeableHandle>(null);
  useFocusEffect(useCallback(() => () => row.current?.close(), []));
  useEffect(() => {
    if (itemId) row.current?.close();
  }, [itemId]);
  return row;
}
