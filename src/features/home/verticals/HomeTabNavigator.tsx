import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SearchBarHeaderProvider } from '@/domain/search/SearchBarHeaderProvider';
import { UnifiedHomeScreenProvider } from '@/domain/search/UnifiedHomeScreenContext';
import { useHomeTabScreenOptions } from '@/domain/search/verticals/useHomeTabScreenOptions';
import { useHomeTabScreens } from '@/domain/search/verticals/useHomeTabScreens';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { HomeTabBar } from './HomeTabBar';

const Tabs = createTopTabNavigator();

const HEADER_HEIGHT = 113;

const renderTabBar = (props: MaterialTopTabBarProps) => <HomeTabBar {...props} />;

/** The home pages of all verticals but "For sale", whose own is the landing page. */
export const HomeTabNavigator = () => (
  <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
    <UnifiedHomeScreenProvider>
      <SafeAreaView edges={['top']} style={{ flex: 1, overflow: 'hidden' }}>
        <SearchBarHeaderProvider>
          <VerticalTabs />
        </SearchBarHeaderProvider>
      </SafeAreaView>
    </UnifiedHomeScreenProvider>
  </ScrollAwayProvider>
);

function VerticalTabs() {
  const screens = useHomeTabScreens();
  const screenOptions = useHomeTabScreenOptions();
  useToggleBottomTabBar();
  return (
    <Tabs.Navigator tabBar={renderTabBar} screenOptions={screenOptions} backBehavior="history">
      {screens.map(
        ({ name, HomeScreen, options }) =>
          HomeScreen && <Tabs.Screen key={name} name={name} component={HomeScreen} options={options} />,
      )}
    </Tabs.Navigator>
  );
}
