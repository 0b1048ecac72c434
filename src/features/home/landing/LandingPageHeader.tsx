import { useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import type { RefObject } from 'react';
import { useIntl } from 'react-intl';
import type { FeedHandle } from '@/domain/feed/FeedProvider';
import { useSearchSuggestionTabNavigation } from '@/domain/search/useSearchSuggestionTabNavigation';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { BrowseRoute } from '@/navigation/routes/search';
import { landingMessages as messages } from './landing.messages';
import { useLandingPageAnalytics } from './useLandingPageAnalytics';

interface LandingPageHeaderProps {
  /** Knows what the feed below is asked with, which a search from here goes on with. */
  feedProviderRef: RefObject<FeedHandle | null>;
  cx?: Cx;
  testId?: string;
}

/** Invites to search, and tells around which place. */
export function LandingPageHeader({ feedProviderRef, cx, testId }: LandingPageHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { palette } = useTheme();
  const route = useRoute();
  const { expandHeader } = useScrollAwayContext();
  const { navigateToSearchSuggestionTab } = useSearchSuggestionTabNavigation();
  const { trackSearchBarClick } = useLandingPageAnalytics();

  function openSearch() {
    trackSearchBarClick();
    expandHeader();
    navigateToSearchSuggestionTab(BrowseRoute.Items, {
      ...feedProviderRef.current?.searchParams,
      from: route.name,
    });
  }

  return (
    <Box cx={cx} testId={testId}>
      <LinearGradient colors={[palette.common.rorazodOrura, '#008060']} style={styles.row}>
        <ButtonBase onClick={openSearch} cx={styles.searchBar} testId={testId && `${testId}.SearchBar`}>
          <SearchOutlined color="primary" />
          <Text color="secondary" noWrap>
            {formatMessage(messages.searchLindora)}
          </Text>
        </ButtonBase>
      </LinearGradient>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), padding: spacing(1, 2, 2) },
  searchBar: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
  },
}));
