import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useBottomTab } from './BottomTabProvider';
import { getTabBarAnimationDuration, TabBarEasing } from './tabBarAnimation';
import { useBottomTabBarStyle } from './useBottomTabBarStyle';

/** The style of a button that stands on the tab bar and sinks with it; on a screen without that bar it stays put. */
export function useFloatOnTabBar(hasTabBar = true) {
  const { showBottomTabBar } = useBottomTab();
  const { totalHeight } = useBottomTabBarStyle();
  return useAnimatedStyle(() => {
    const lift = hasTabBar && showBottomTabBar.get() ? -totalHeight : 0;
    const timing = { duration: getTabBarAnimationDuration(), easing: TabBarEasing };
    return { transform: [{ translateY: withTiming(lift, timing) }] };
  });
}
