import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useSearchBarProps } from '@/domain/search/SearchBarHeaderProvider';
import {
  UNIFIED_HOME_SCREEN_NAME,
  useUnifiedHomeScreenContext,
} from '@/domain/search/UnifiedHomeScreenContext';
import { useBrowseAnalytics } from '@/domain/search/useBrowseAnalytics';
import { useSearchSuggestionTabNavigation } from '@/domain/search/useSearchSuggestionTabNavigation';
import { useHomeTabActiveState } from '@/domain/search/verticals/useHomeTabActiveState';
import { Box } from '@/kit/core/Box';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { TopTabBar } from '@/kit/core/tabs/TopTabBar';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { JobsRoute } from '@/navigation/routes/jobs';
import { BrowseRoute } from '@/navigation/routes/search';
import { HomeTabSearchButton } from './HomeTabSearchButton';
import { searchPlaceholderMessage, verticalWords } from './homeTabBar.messages';

const TEST_ID = 'HomeTabBar';

/** The way back, the way to search in the vertical on show, and the ways to the others. */
export function HomeTabBar({ state, ...props }: MaterialTopTabBarProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { index, routes } = useHomeTabActiveState(state);
  const activeName = routes[index]?.name ?? '';
  const word = verticalWords[activeName];
  const { expandHeader } = useScrollAwayContext();
  const { forSaleFeedProviderRef, jobsFeedProviderRef } = useUnifiedHomeScreenContext();
  const { navigateToSearchSuggestionTab } = useSearchSuggestionTabNavigation();
  const published = useSearchBarProps();
  const { trackTabChange } = useBrowseAnalytics(UNIFIED_HOME_SCREEN_NAME);

  // The header opens with each tab, whose list may stand at its top and leave room for it.
  useEffect(() => expandHeader(), [index, expandHeader]);
  const track = useEffectEvent(() => trackTabChange(index, activeName));
  useEffect(() => track(), [index, activeName]);

  const placeholder = word ? formatMessage(searchPlaceholderMessage, { vertical: formatMessage(word) }) : '';

  function openSearch() {
    const feed = activeName === JobsRoute.Jobs ? jobsFeedProviderRef : forSaleFeedProviderRef;
    expandHeader();
    navigateToSearchSuggestionTab(activeName, feed.current?.searchParams);
  }

  return (
    <ScrollAwayContainer testId={TEST_ID} cx={styles.root}>
      <ScrollAwayElement>
        <Box cx={styles.row}>
          <BackButton onClick={() => navigation.goBack()} testId={`${TEST_ID}.BackButton`} />
          <HomeTabSearchButton
            placeholder={published.placeholder || placeholder}
            onSearchPress={published.onSearchPress ?? openSearch}
            canShowImageSearchEntryPoint={activeName === BrowseRoute.Items}
          />
        </Box>
      </ScrollAwayElement>
      <ScrollAwayElement>
        <TopTabBar {...props} state={{ index, routes }} />
      </ScrollAwayElement>
    </ScrollAwayContainer>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default },
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing(1, 2, 1, 1) },
}));
