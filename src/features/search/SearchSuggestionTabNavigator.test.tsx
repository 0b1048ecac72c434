import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createClient } from '@/data/createClient';
import { answerQuery } from '@/data/testing/answerQuery';
import { installFakeServer } from '@/data/testing/fakeServer';
import { registerVertical } from '@/domain/search/verticals/verticals';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { GetSearchSuggestionsDocument } from '@/graphql/generated/search';
import { navigationRef } from '@/navigation/navigationRef';
import { openInHomeTab } from '@/navigation/openInHomeTab';
import { store } from '@/state/store';
import { SearchSuggestionTabNavigator } from './SearchSuggestionTabNavigator';

const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

const Root = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Home = createStackNavigator();

const Landing = () => <Text>Landing</Text>;
const Results = () => <Text>Results</Text>;
const Other = () => <Text>Other</Text>;

registerVertical('Jobs', { HomeScreen: Other, SearchSuggestionScreen: Other });

const HomeStack = () => (
  <Home.Navigator screenOptions={{ animation: 'none' }}>
    <Home.Screen name="HomeLanding" component={Landing} />
    <Home.Screen name="SearchSuggestionNavigator" component={SearchSuggestionTabNavigator} />
    <Home.Screen name="ItemsSearchFeed" component={Results} />
  </Home.Navigator>
);

const RootTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeStackNavigator" component={HomeStack} />
    <Tabs.Screen name="Inbox" component={Other} />
  </Tabs.Navigator>
);

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

async function open(params = {}) {
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <IntlProvider locale="en">
          <SafeAreaProvider initialMetrics={metrics}>
            <NavigationContainer ref={navigationRef} navigationInChildEnabled>
              <Root.Navigator screenOptions={{ animation: 'none' }}>
                <Root.Screen name="RootBottomTab" component={RootTabs} />
                <Root.Screen name="Dialog" component={Other} />
              </Root.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </IntlProvider>
      </ApolloProvider>
    </Provider>,
  );
  act(() => openInHomeTab('SearchSuggestionNavigator', { screen: 'Items', params }));
  await pass(500);
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const field = () => screen.getByLabelText('Search items for sale');
const type = (text: string) => fireEvent.changeText(field(), text);

/** Answers the suggestions for a text, and no earlier than it is told to. */
const answers = new Map<string, (labels?: string[]) => void>();

const shown = () =>
  screen.queryAllByTestId(/SearchSuggestionListItem[^.]*$/).map((row) => row.props.accessibilityLabel);

beforeEach(() => {
  jest.useFakeTimers();
  answers.clear();
  server.requests.length = 0;
  server.handlers.GetSearchSuggestions = ({ variables }) =>
    new Promise((resolve, reject) => {
      answers.set(String(variables.prefix), (labels) => {
        if (!labels) return reject(new TypeError('Network request failed'));
        const suggestions = labels.map((label) => ({
          type: 'search',
          label,
          actionPath: `search?q=${label}`,
        }));
        resolve(answerQuery(GetSearchSuggestionsDocument, { suggestions: { suggestions } }, { prefix: '' }));
      });
    });
});
afterEach(() => jest.useRealTimers());

async function answer(text: string, labels?: string[]) {
  act(() => answers.get(text)?.(labels));
  await pass(50);
}

test('asks once per pause, and shows no answer to an earlier text', async () => {
  await open();
  for (const text of ['l', 'la', 'lam']) type(text);
  await pass(250);
  expect([...answers.keys()]).toEqual(['lam']);
  await answer('lam', ['lamp', 'desk lamp']);
  expect(shown()).toEqual(['lamp', 'desk lamp']);

  type('s');
  await pass(250);
  type('so');
  await pass(250);
  expect(shown()).toEqual(['lamp', 'desk lamp']);
  await answer('so', ['sofa']);
  await answer('s', ['skates']);
  expect(shown()).toEqual(['sofa']);
});

test('offers all results also without suggestions', async () => {
  await open({ q: 'lamp' });
  await pass(250);
  await answer('lamp');
  await pass(10_000);
  expect(shown()).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: 'See all results for lamp' }));
  await pass(500);
  expect(screen.getByText('Results')).toBeOnTheScreen();
});

test('a dialog over the search leaves the typed text, another tab ends it', async () => {
  await open();
  type('lamp');
  act(() => navigationRef.navigate('Dialog'));
  await pass(500);
  act(() => navigationRef.goBack());
  await pass(500);
  expect(field().props.value).toBe('lamp');

  act(() => navigationRef.navigate('Inbox'));
  await pass(500);
  act(() => navigationRef.navigate('HomeStackNavigator'));
  await pass(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeLanding');
});

test('the search key finds the trimmed text, nothing for blanks, and keeps the category', async () => {
  await open({ cid: '5.1', from: 'HomeLanding', SOURCE: 'x' });
  type('  ');
  fireEvent(field(), 'submitEditing');
  await pass(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Items');
  expect(screen.getByText('Browse by category')).toBeOnTheScreen();
  type(' lamp ');
  fireEvent(field(), 'submitEditing');
  await pass(500);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ItemsSearchFeed',
    params: { q: 'lamp', cid: '5.1', userSearchId: expect.any(String) },
  });
  expect(navigationRef.getCurrentRoute()?.params).not.toHaveProperty('SOURCE');
  act(() => navigationRef.goBack());
  await pass(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeLanding');
});

test('back from the results leads to where the search began, however soon', async () => {
  await open({ q: 'lamp' });
  fireEvent(field(), 'submitEditing');
  await pass(20);
  expect(navigationRef.getCurrentRoute()?.name).toBe('ItemsSearchFeed');
  act(() => navigationRef.goBack());
  await pass(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeLanding');
});

test('back leads out of the search, whatever is searched', async () => {
  await open();
  fireEvent.press(screen.getByRole('tab', { name: 'Jobs' }));
  await pass(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Jobs');
  act(() => navigationRef.goBack());
  await pass(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeLanding');
});
