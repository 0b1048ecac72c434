import { SafeAreaView } from 'react-native-safe-area-context';
import { SearchBarHeaderProvider } from '@/domain/search/SearchBarHeaderProvider';
import { SearchQueryProvider } from '@/domain/search/SearchQueryProvider';
import { useHomeTabScreenOptions } from '@/domain/search/verticals/useHomeTabScreenOptions';
import { useHomeTabScreens } from '@/domain/search/verticals/useHomeTabScreens';
import { createTopTabNavigator } from '@/frame/createTopTabNavigator';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SearchSuggestionTabBar } from './SearchSuggestionTabBar';
import { LDSearchSuggestionScreen } from './suggestions/LDSearchSuggestionScreen';
import { useLeaveNoTrace } from './useLeaveNoTrace';

const Tabs = createTopTabNavigator();

interface SuggestionParams {
  /** Text that was typed already. */
  q?: string;
  from?: string;
}

/** Start of every search: a field to type in, and below it what each vertical suggests. */
export function SearchSuggestionTabNavigator() {
  const { params: suggestionParams = {} } = useRouteParams<{ params: SuggestionParams }>();
  const screens = useHomeTabScreens();
  const screenOptions = useHomeTabScreenOptions();
  useLeaveNoTrace();
  return (
    <SearchQueryProvider initialQuery={suggestionParams.q}>
      <SearchBarHeaderProvider>
        <Tabs.Navigator
          tabBar={(props) => (
            <SafeAreaView edges={['top']}>
              <SearchSuggestionTabBar {...props} suggestionParams={suggestionParams} />
            </SafeAreaView>
          )}
          screenOptions={screenOptions}
          // Back leaves the search, also from another vertical than the first.
          backBehavior="none"
          keyboardDismissMode="none"
        >
          {screens.map(({ name, SearchSuggestionScreen = LDSearchSuggestionScreen, options }) => (
            <Tabs.Screen key={name} name={name} component={SearchSuggestionScreen} options={options} />
          ))}
        </Tabs.Navigator>
      </SearchBarHeaderProvider>
    </SearchQueryProvider>
  );
}
