import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { LDAnalyticsNavigation, LDTabNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { usePerformanceNavigationTracking } from '@/analytics/performance/navigationTiming';
import { clearLastFocusedSearchSessionId } from '@/config/headers/lastFocusedSearchSession';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { useBottomTab } from '@/frame/bottom-tab/BottomTabProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { MyPostsRoute } from '@/navigation/routes/selling';

type Tab = BottomTabBarProps['state']['routes'][number];

/** How the tabs are called in the events: as a screen that is left, and as the button that is pressed. The account has no name. */
const analyticsNames: Record<string, { screenName?: string; elementName: string }> = {
  [CoreRoute.HomeStackNavigator]: { screenName: 'SearchStack', elementName: LDTabNavigatorElementType.Home },
  [NotificationsRoute.Inbox]: { screenName: 'Inbox', elementName: LDTabNavigatorElementType.Inbox },
  [LDNavigableRoute.PostStackShadowForModalPostFlowTab]: {
    screenName: 'PostStack',
    elementName: LDTabNavigatorElementType.Post,
  },
  [MyPostsRoute.MyPostsTabNavigator]: {
    screenName: 'Selling',
    elementName: LDTabNavigatorElementType.Selling,
  },
};

/** What a press on a tab does. The tab on show goes up to its first screen, to its top, and then loads anew. */
export function useTabPress({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const bottomTab = useBottomTab();
  const { navigateToPostFlow } = usePostFlowNavigation();
  const { startNavigationTracking } = usePerformanceNavigationTracking();
  const shown = state.routes[state.index];

  /** Tabs without a screen of their own: they open one above the tabs, and the tab on show stays. */
  const openers: Record<string, () => void> = {
    [LDNavigableRoute.PostStackShadowForModalPostFlowTab]: () => navigateToPostFlow(),
    [AccountSettingsRoute.Account]: () => LDNavigation.navigateToRoute(LDNavigableRoute.Account),
  };

  function pressShownTab({ name, state: nested }: Tab) {
    // The tab's own stack has heard of the press too, and returns to its first screen.
    if (nested?.index) return;
    if (bottomTab.isTopOfScreen(name)) bottomTab.pullToRefresh(name);
    else bottomTab.scrollToTop(name);
  }

  return (tab: Tab) => {
    startNavigationTracking(tab.name, shown?.name);
    const event = navigation.emit({ type: 'tabPress', target: tab.key, canPreventDefault: true });
    LDAnalyticsNavigation.trackBottomNavEventButtonClick({
      screenName: shown && analyticsNames[shown.name]?.screenName,
      elementName: analyticsNames[tab.name]?.elementName,
    });
    clearLastFocusedSearchSessionId();

    const open = openers[tab.name];
    // Tabs can be pressed while the last screen still slides away.
    if (open) LDNavigation.performWhenAvailable(open);
    else if (tab.key === shown?.key) pressShownTab(tab);
    else if (!event.defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(tab.name, {}), target: state.key });
    }
  };
}
