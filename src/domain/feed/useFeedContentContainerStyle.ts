import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';

/** Padding of a feed's content, for what lies over it: the header, and the tab bar at its end. */
export function useFeedContentContainerStyle() {
  const { contentContainerStyle } = useScrollAwayListProps();
  const { totalHeight } = useBottomTabBarStyle();
  return { paddingTop: contentContainerStyle.paddingTop, paddingBottom: totalHeight };
}
