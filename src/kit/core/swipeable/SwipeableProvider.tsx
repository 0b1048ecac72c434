import { createContext, type ReactNode, useRef } from 'react';
import { useScreenReader } from '@/platform/screen/screenReader';

interface Swiping {
  /** True for people with a screen reader, who can't swipe: the actions stand open beside each row. */
  actionsShown: boolean;
  /** Called by a row that opens, with a function to close it; the row that was open before closes. */
  onRowOpen: (close: () => void) => void;
}

export const SwipingContext = createContext<Swiping>({ actionsShown: false, onRowOpen: () => undefined });

/** Stands around a list of `Swipeable` rows, of which one at a time is open. */
export function SwipeableProvider({ children }: { children: ReactNode }) {
  const actionsShown = useScreenReader();
  const closeLast = useRef<() => void>(undefined);
  const onRowOpen = (close: () => void) => {
    closeLast.current?.();
    closeLast.current = close;
  };
  return <SwipingContext value={{ actionsShown, onRowOpen }}>{children}</SwipingContext>;
}
