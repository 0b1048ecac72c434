import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { type TabHandlers, useBottomTab } from './BottomTabProvider';

/** Has the calling screen answer a second press on its tab, from each time it comes into view. */
export function useBottomTabFocusEffect(tab: string, handlers: TabHandlers) {
  const { setIsTopOfScreen, setPullToRefresh, setScrollToTop } = useBottomTab();
  const isTopOfScreen = useEffectEvent(() => handlers.isTopOfScreen?.() ?? false);
  const pullToRefresh = useEffectEvent(() => handlers.pullToRefresh?.());
  const scrollToTop = useEffectEvent(() => handlers.scrollToTop?.());

  // The effect must keep its identity, or it would run at every render.
  const register = useCallback(() => {
    setIsTopOfScreen(tab, () => isTopOfScreen());
    setPullToRefresh(tab, () => pullToRefresh());
    setScrollToTop(tab, () => scrollToTop());
  }, [tab, setIsTopOfScreen, setPullToRefresh, setScrollToTop]);
  useFocusEffect(register);
}
