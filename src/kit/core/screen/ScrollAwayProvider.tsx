import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useOnFocus } from '@/navigation/useOnFocus';
import { makeMutable, type SharedValue, withTiming } from '../motion';

type Part = 'header' | 'subheader' | 'sticky';
type Heights = Record<Part, number>;

export interface ScrollableList {
  scrollToOffset: (target: { offset: number; animated?: boolean }) => void;
}

/** Scrolling state and its functions, which keep their identity, so that scrolling draws nothing anew. */
interface Motion {
  /** Vertical shift of the header, from 0 up to minus the height of what can leave. */
  translateY: SharedValue<number>;
  /** The list's offset. */
  scrollValue: SharedValue<number>;
  scrollDirection: SharedValue<'none' | 'up' | 'down'>;
  /** True from when the header has left until it is back whole: half way it may still turn round. */
  autoHide: SharedValue<boolean>;
  expandHeader: () => void;
  collapseHeader: () => void;
  /** The list that scrolls under the header; see `useSetScrollAwayScrollViewRef`. */
  setList: (list: ScrollableList | null) => void;
  /** Handler for the list's scroll events. */
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

interface ScrollAway extends Motion {
  /** Height of the header while nothing is scrolled away. */
  headerHeight: number;
  subHeaderHeight: number;
  setHeight: (part: Part, height: number) => void;
}

const REST = 150;
const SLIDE = { duration: 200 };
const noHeights: Heights = { header: 0, subheader: 0, sticky: 0 };

function createMotion(initialHeights: Heights) {
  const heights = { ...initialHeights };
  const translateY = makeMutable(0);
  const scrollValue = makeMutable(0);
  const scrollDirection = makeMutable<'none' | 'up' | 'down'>('none');
  const autoHide = makeMutable(false);
  let position = 0;
  let offset = 0;
  let list: ScrollableList | null = null;
  let rest: ReturnType<typeof setTimeout> | undefined;

  const distance = () => Math.max(0, heights.header + heights.subheader - heights.sticky);
  const moveTo = (next: number, isAnimated: boolean) => {
    if (next === position) return;
    position = next;
    translateY.set(isAnimated ? withTiming(next, SLIDE) : next);
    if (next === 0) autoHide.set(false);
    else if (next <= -distance()) autoHide.set(true);
  };
  const expandHeader = () => moveTo(0, true);
  const collapseHeader = () => {
    // Header above the first row: it leaves with the content, or it would leave a gap.
    if (offset < distance()) list?.scrollToOffset({ offset: distance(), animated: true });
    else moveTo(-distance(), true);
  };
  /** Headers left half way go on by themselves. Above the first row they stand as the content does. */
  const settle = () => {
    if (offset >= distance()) moveTo(position > -distance() / 2 ? 0 : -distance(), true);
  };

  const motion: Motion = {
    translateY,
    scrollValue,
    scrollDirection,
    autoHide,
    expandHeader,
    collapseHeader,
    setList: (next) => {
      list = next;
    },
    onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) {
      // Overscroll at either end springs back: that is no change of direction.
      const end = Math.max(0, contentSize.height - layoutMeasurement.height);
      const next = Math.min(Math.max(0, contentOffset.y), end);
      const delta = next - offset;
      offset = next;
      scrollValue.set(next);
      if (delta !== 0) scrollDirection.set(delta > 0 ? 'down' : 'up');
      moveTo(Math.min(0, Math.max(-distance(), position - delta)), false);
      clearTimeout(rest);
      if (position < 0 && position > -distance()) rest = setTimeout(settle, REST);
    },
  };
  return {
    motion,
    stop: () => clearTimeout(rest),
    setHeight: (part: Part, height: number) => {
      heights[part] = height;
    },
  };
}

const ScrollAwayContext = createContext<ScrollAway>({
  ...createMotion(noHeights).motion,
  headerHeight: 0,
  subHeaderHeight: 0,
  setHeight: () => undefined,
});

/** The header over the screen's list. Without one, all heights are 0. */
export const useScrollAwayContext = () => useContext(ScrollAwayContext);

interface ScrollAwayProviderProps extends PropsWithChildren {
  /** Room that the list leaves until the header is measured: a good guess keeps the list still. */
  estimatedHeaderHeight?: number;
  estimatedSubheaderHeight?: number;
  estimatedStickyHeight?: number;
  /** Brings a header that has scrolled away back whenever the screen gets the focus. */
  expandHeadersOnFocusChange?: boolean;
}

/** Joins a screen's list to the header above it, which makes room while one reads on and returns on the way back. */
export function ScrollAwayProvider({
  estimatedHeaderHeight = 0,
  estimatedSubheaderHeight = 0,
  estimatedStickyHeight = 0,
  expandHeadersOnFocusChange = false,
  children,
}: ScrollAwayProviderProps) {
  const [heights, setHeights] = useState<Heights>({
    header: estimatedHeaderHeight,
    subheader: estimatedSubheaderHeight,
    sticky: estimatedStickyHeight,
  });
  const [{ motion, stop, setHeight: setMotionHeight }] = useState(() => createMotion(heights));
  useEffect(() => stop, [stop]);

  useOnFocus(() => {
    if (expandHeadersOnFocusChange) motion.expandHeader();
  });

  function setHeight(part: Part, height: number) {
    setMotionHeight(part, height);
    setHeights((known) => (known[part] === height ? known : { ...known, [part]: height }));
  }

  return (
    <ScrollAwayContext
      value={{ ...motion, headerHeight: heights.header, subHeaderHeight: heights.subheader, setHeight }}
    >
      {children}
    </ScrollAwayContext>
  );
}
