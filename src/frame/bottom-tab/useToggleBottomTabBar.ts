import { useAnimatedReaction } from '@/kit/core/motion';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useBottomTab } from './BottomTabProvider';

/** Moves the tab bar out of sight together with the scroll-away header of the calling screen. */
export function useToggleBottomTabBar() {
  const { autoHide } = useScrollAwayContext();
  const { showBottomTabBar } = useBottomTab();

  useAnimatedReaction(
    () => autoHide.get(),
    (isHidden, wasHidden) => {
      if (wasHidden !== null && isHidden !== wasHidden) showBottomTabBar.set(!isHidden);
    },
  );

  // The next screen may have no list that would bring the bar back. The effect must keep its identity.
  useOnFocus(
    () => showBottomTabBar.set(!autoHide.get()),
    () => showBottomTabBar.set(true),
  );
}
