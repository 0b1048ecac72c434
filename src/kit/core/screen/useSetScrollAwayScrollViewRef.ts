import { type RefObject, useEffect } from 'react';
import { type ScrollableList, useScrollAwayContext } from './ScrollAwayProvider';

/** Names the list that scrolls under the screen's header, which can then make it scroll. */
export function useSetScrollAwayScrollViewRef(list: RefObject<ScrollableList | null>) {
  const { setList } = useScrollAwayContext();
  useEffect(() => {
    setList({ scrollToOffset: (target) => list.current?.scrollToOffset(target) });
    return () => setList(null);
  }, [list, setList]);
}
