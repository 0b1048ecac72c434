/** The navigators that hold all others. */
export const CoreRoute = {
  RootBottomTab: 'RootBottomTab',
  HomeStackNavigator: 'HomeStackNavigator',
  HomeTabNavigator: 'HomeTabNavigator',
  SearchSuggestionNavigator: 'SearchSuggestionNavigator',
} as const;

export const WebViewRoute = { WebView: 'WebView' } as const;
