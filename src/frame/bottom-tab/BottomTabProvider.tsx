import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { makeMutable, type SharedValue } from '@/kit/core/motion';

/** How the screen on show answers a press on the tab that it belongs to. */
export interface TabHandlers {
  /** Whether the screen is scrolled to its top, asked at the press. Without an answer it isn't. */
  isTopOfScreen?: () => boolean;
  pullToRefresh?: () => void;
  scrollToTop?: () => void;
}

interface BottomTab {
  /** False while a scrolling screen has moved the bar out of sight. */
  showBottomTabBar: SharedValue<boolean>;
  setIsTopOfScreen: (tab: string, test?: () => boolean) => void;
  setPullToRefresh: (tab: string, handler?: () => void) => void;
  setScrollToTop: (tab: string, handler?: () => void) => void;
  isTopOfScreen: (tab: string) => boolean;
  pullToRefresh: (tab: string) => void;
  scrollToTop: (tab: string) => void;
}

function createBottomTab(): BottomTab {
  const handlers = new Map<string, TabHandlers>();
  const set = (tab: string, entry: TabHandlers) => {
    handlers.set(tab, { ...handlers.get(tab), ...entry });
  };
  return {
    showBottomTabBar: makeMutable(true),
    setIsTopOfScreen: (tab, isTopOfScreen) => set(tab, { isTopOfScreen }),
    setPullToRefresh: (tab, pullToRefresh) => set(tab, { pullToRefresh }),
    setScrollToTop: (tab, scrollToTop) => set(tab, { scrollToTop }),
    isTopOfScreen: (tab) => handlers.get(tab)?.isTopOfScreen?.() ?? false,
    pullToRefresh: (tab) => handlers.get(tab)?.pullToRefresh?.(),
    scrollToTop: (tab) => handlers.get(tab)?.scrollToTop?.(),
  };
}

/** Default for screens outside of the tabs: they talk to tabs that nobody sees. */
const BottomTabContext = createContext(createBottomTab());

/** What the tab bar and the screens of all tabs tell each other. It keeps its identity. */
export const useBottomTab = () => useContext(BottomTabContext);

export function BottomTabProvider({ children }: PropsWithChildren) {
  const [bottomTab] = useState(createBottomTab);
  return <BottomTabContext value={bottomTab}>{children}</BottomTabContext>;
}
