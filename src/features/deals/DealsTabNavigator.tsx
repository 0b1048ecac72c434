import { useIntl } from 'react-intl';
import { SafeAreaView } from 'react-native-safe-area-context';
import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { DealsRoute } from '@/navigation/routes/search';
import { DealFeedScreen } from './DealFeedScreen';
import { DealsBarHeader } from './DealsBarHeader';
import { dealFeeds } from './dealFeeds';
import { headerMessages as messages } from './deals.messages';

const Tab = createTopTabNavigator();

const HEADER_HEIGHT = 132;
const TABS_HEIGHT = 45;

/** What can be had for less near by, or for nothing. */
export function DealsTabNavigator() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT} estimatedStickyHeight={TABS_HEIGHT}>
      <SafeAreaView edges={['top']} style={styles.root}>
        <Tab.Navigator
          screenOptions={{ lazy: true }}
          initialRouteName={DealsRoute.PriceDropDeals}
          backBehavior="none"
          tabBar={(props) => (
            <DealsBarHeader
              {...props}
              title={formatMessage(messages.title)}
              onBack={() => LDNavigation.goBack()}
            />
          )}
        >
          {Object.entries(dealFeeds).map(([name, { title }]) => (
            <Tab.Screen
              key={name}
              name={name}
              component={DealFeedScreen}
              options={{ tabBarLabel: formatMessage(title) }}
            />
          ))}
        </Tab.Navigator>
      </SafeAreaView>
    </ScrollAwayProvider>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.background.default },
}));
