import { type BottomTabNavigatorProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { BottomTabProvider } from '@/frame/bottom-tab/BottomTabProvider';
import { tabBarPlace } from '@/frame/bottom-tab/tabBarPlace';
import { LazyScreen, type ScreenLoader } from '@/frame/LazyScreen';
import { ScreenFocus } from '@/frame/ScreenFocus';
import { Spinner } from '@/kit/core/Spinner';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { CoreRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { MyPostsRoute } from '@/navigation/routes/selling';
import { BottomTabContainer } from './BottomTabContainer';
import { LDTabBarWidget } from './LDTabBarWidget';
import { useBottomTabNavigationOptions } from './useBottomTabNavigationOptions';

const Tab = createBottomTabNavigator();

const NoopScreen = () => null;

/** Links open the app in other tabs as well. Home lies below them all the same, and only from there Back closes the app. */
const endAtHome: BottomTabNavigatorProps['UNSTABLE_router'] = (original) => ({
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options);
    const [home] = state.routes;
    if (next || action.type !== 'GO_BACK' || !state.index || !home) return next;
    return { ...state, index: 0, history: [{ type: 'route', key: home.key }] };
  },
});

/** Tabs have no way back, also not while their code comes. */
const loading = <Spinner cx={{ flex: 1 }} />;

export interface LDTabNavigatorProps {
  HomeScreen: ComponentType;
  loadInboxScreen: ScreenLoader;
  loadMyListingsScreen: ScreenLoader;
}

/** The root of the app: five tabs, each of which keeps its place. */
export function LDTabNavigator({ HomeScreen, loadInboxScreen, loadMyListingsScreen }: LDTabNavigatorProps) {
  const options = useBottomTabNavigationOptions();
  return (
    <BottomTabProvider>
      <BottomTabContainer>
        <Tab.Navigator
          id="TabBarNavigator"
          tabBar={(props) => <LDTabBarWidget {...props} />}
          backBehavior="history"
          UNSTABLE_router={endAtHome}
          screenOptions={{ ...tabBarPlace, headerShown: false }}
          screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>}
        >
          <Tab.Screen
            name={CoreRoute.HomeStackNavigator}
            component={HomeScreen}
            options={options.HomeNavigationOptions}
          />
          <Tab.Screen name={NotificationsRoute.Inbox} options={options.InboxNavigationOptions}>
            {(props) => <LazyScreen load={loadInboxScreen} fallback={loading} {...props} />}
          </Tab.Screen>
          <Tab.Screen
            name={LDNavigableRoute.PostStackShadowForModalPostFlowTab}
            component={NoopScreen}
            options={options.PostNavigationOptions}
          />
          <Tab.Screen name={MyPostsRoute.MyPostsTabNavigator} options={options.MyListingsNavigationOptions}>
            {(props) => <LazyScreen load={loadMyListingsScreen} fallback={loading} {...props} />}
          </Tab.Screen>
          <Tab.Screen
            name={AccountSettingsRoute.Account}
            component={NoopScreen}
            options={options.MyAccountNavigationOptions}
          />
        </Tab.Navigator>
      </BottomTabContainer>
    </BottomTabProvider>
  );
}
