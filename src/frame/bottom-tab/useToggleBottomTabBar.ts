import { useAnimatedReaction } from '@/kit/core/motion';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useBottomTab } from './BottomTabProvider';

/** Moves the tab bar out of sight together with the scroll-away header of the calling screen. */
export function useToggleBottomTabBar() {
  const { autoHide, scrollValue } = useScrollAwayContext();
  const { showBottomTabBar } = useBottomTab();

  useAnimatedReaction(
    () => ({ isHidden: autoHide.get(), offset: scrollValue.get() }),
    (now, before) => {
      if (before && (now.isHidden !== before.isHidden || now.offset !== before.offset))
        showBottomTabBar.set(!now.isHidden);
    },
  );

  // Whoever comes or goes finds the bar: the next screen may have no list to bring it back, and a bar that leaves at
  // the return to a scrolled list is missed by the thumb that came for it.
  const show = () => showBottomTabBar.set(true);
  useOnFocus(show, show);
}
