import { useIntl } from 'react-intl';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLogOnce } from '@/analytics/useLogOnce';
import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FavoritesRoute } from '@/navigation/routes/search';
import { listsMessages as messages } from './lists/lists.messages';
import { SavedListsScreen } from './lists/SavedListsScreen';
import { TopTabBarHeader } from './TopTabBarHeader';
import { useFavoritesAnalytics } from './useFavoritesAnalytics';

const Tab = createTopTabNavigator();

const HEADER_HEIGHT = 56;

/** Tabs in which people find again what they have saved. */
export function FavoritesTabNavigator() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { logCloseButtonClickEvent, logCloseButtonShowEvent } = useFavoritesAnalytics();
  useLogOnce(logCloseButtonShowEvent);

  function close() {
    logCloseButtonClickEvent();
    LDNavigation.popToTop();
  }

  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
      <SafeAreaView edges={['top']} style={styles.root}>
        <Tab.Navigator
          screenOptions={{ lazy: true }}
          initialRouteName={FavoritesRoute.SavedLists}
          tabBar={(props) => (
            <TopTabBarHeader {...props} title={formatMessage(messages.title)} onClose={close} />
          )}
        >
          <Tab.Screen
            name={FavoritesRoute.SavedLists}
            component={SavedListsScreen}
            options={{ title: formatMessage(messages.savedItems) }}
          />
        </Tab.Navigator>
      </SafeAreaView>
    </ScrollAwayProvider>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.background.default },
}));
