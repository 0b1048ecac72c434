import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type ParamListBase, StackActions, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { useBrowseAnalytics } from '@/domain/search/useBrowseAnalytics';
import { useHomeTabActiveState } from '@/domain/search/verticals/useHomeTabActiveState';
import { Box } from '@/kit/core/Box';
import { TopTabBar } from '@/kit/core/tabs/TopTabBar';
import { CoreRoute } from '@/navigation/routes/core';
import { BrowseRoute } from '@/navigation/routes/search';
import { UnifiedHomeScreenSearchBar } from './bar/UnifiedHomeScreenSearchBar';
import { getFeedContentTypeFromRoute } from './getFeedContentTypeFromRoute';
import { useSearchSuggestionDirectNavigation } from './useSearchSuggestionDirectNavigation';

const SCREEN_NAME = 'SearchSuggestionScreen';

interface SearchSuggestionTabBarProps extends MaterialTopTabBarProps {
  /** Parameters with which the tabs were opened. `from` names the page, if it was the first one. */
  suggestionParams: { from?: string };
}

/** The search field, and the verticals in which it can search. */
export function SearchSuggestionTabBar({ suggestionParams, state, ...props }: SearchSuggestionTabBarProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { index, routes } = useHomeTabActiveState(state);
  const { shouldNavigateDirectlyToFeed, trackExposure } = useSearchSuggestionDirectNavigation();
  const { trackTabChange } = useBrowseAnalytics(SCREEN_NAME);
  const activeName = routes[index]?.name ?? '';

  const track = useEffectEvent(() => trackTabChange(index, activeName));
  useEffect(() => track(), [index, activeName]);

  function openHomeTab(screen: string): boolean {
    trackExposure();
    // "For sale" has no tab of its own there: it is the first page.
    if (!shouldNavigateDirectlyToFeed || screen === BrowseRoute.Items) return false;
    const params = { ...suggestionParams, from: undefined };
    navigation.dispatch(StackActions.replace(CoreRoute.HomeTabNavigator, { screen, params }));
    return true;
  }

  return (
    <Box testId="SearchSuggestionTabBar">
      <UnifiedHomeScreenSearchBar
        activeIndex={index}
        feedContentType={getFeedContentTypeFromRoute(activeName)}
        onCancel={() => navigation.goBack()}
        analyticsScreenName={SCREEN_NAME}
      />
      <TopTabBar
        {...props}
        state={{ index, routes }}
        customTabNavigation={suggestionParams.from ? openHomeTab : undefined}
      />
    </Box>
  );
}
