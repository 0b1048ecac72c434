import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { getNewIndex } from './getNewIndex';

interface PagingOptions {
  count: number;
  selectedIndex: number;
  width: number;
  /** Endless slides: a copy of the last stands before the first, and one of the first after the last. */
  loop: boolean;
  onChange: (index: number) => void;
}

/** Keeps a scroll view of slides and the index of the shown one in step. */
export function usePaging({ count, selectedIndex, width, loop, onChange }: PagingOptions) {
  const view = useRef<ScrollViewInstance>(null);
  const shown = useRef(selectedIndex);
  /** Target of a scroll that was ordered: slides that it passes on the way aren't reported. */
  const target = useRef<number>(undefined);
  const lead = loop ? 1 : 0;
  const [start, setStart] = useState({ width, index: selectedIndex });
  if (start.width !== width) setStart({ width, index: selectedIndex });

  /** One step beyond an end leads to the other end. */
  const scrollTo = (candidate: number) => {
    const index = getNewIndex(candidate, count);
    if (index === shown.current || width === 0) return;
    target.current = index;
    view.current?.scrollTo({ x: ((loop ? candidate : index) + lead) * width, animated: true });
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (width === 0) return;
    const page = nativeEvent.contentOffset.x / width;
    const slide = Math.round(page) - lead;
    const index = getNewIndex(slide, count);
    const isAtRest = Math.abs(page - Math.round(page)) * width < 1;
    if (isAtRest && slide !== index) view.current?.scrollTo({ x: (index + lead) * width, animated: false });

    if (target.current !== undefined && target.current !== index) return;
    target.current = undefined;
    if (index === shown.current) return;
    shown.current = index;
    onChange(index);
  };

  // Scrolls to the shown slide: at first for browsers, which ignore `contentOffset`, later for a new width.
  useLayoutEffect(() => {
    const x = (shown.current + lead) * width;
    if (x > 0) view.current?.scrollTo({ x, animated: false });
  }, [width, lead]);

  const showSelected = useEffectEvent(scrollTo);
  useEffect(() => showSelected(selectedIndex), [selectedIndex]);

  return {
    scrollTo,
    scrollToNext: () => scrollTo(shown.current + 1),
    scrollViewProps: {
      ref: view,
      // `contentOffset` is only the start: phones obey each new value at once, in the middle of a swipe too.
      contentOffset: { x: (start.index + lead) * width, y: 0 },
      onScroll: follow,
      onScrollBeginDrag: () => {
        target.current = undefined;
      },
    },
  };
}
