import { useEffectEvent } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { type TabHandlers, useBottomTab } from './BottomTabProvider';

/** Has the calling screen answer a second press on its tab, from each time it comes into view. */
export function useBottomTabFocusEffect(tab: string, handlers: TabHandlers) {
  const { setIsTopOfScreen, setPullToRefresh, setScrollToTop } = useBottomTab();
  const isTopOfScreen = useEffectEvent(() => handlers.isTopOfScreen?.() ?? false);
  const pullToRefresh = useEffectEvent(() => handlers.pullToRefresh?.());
  const scrollToTop = useEffectEvent(() => handlers.scrollToTop?.());

  useOnFocus(() => {
    setIsTopOfScreen(tab, () => isTopOfScreen());
    setPullToRefresh(tab, () => pullToRefresh());
    setScrollToTop(tab, () => scrollToTop());
  });
}
