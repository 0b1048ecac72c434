import { useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import type { RefObject } from 'react';
import { useIntl } from 'react-intl';
import type { FeedHandle } from '@/domain/feed/FeedProvider';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { useSearchLocationPicker } from '@/domain/location/picker/useSearchLocationPicker';
import { useSearchSuggestionTabNavigation } from '@/domain/search/useSearchSuggestionTabNavigation';
import type { HomeTabScreenEntry } from '@/domain/search/verticals/useHomeTabScreens';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { BrowseRoute } from '@/navigation/routes/search';
import { toggleDebugTileOverlay } from '../toggleDebugTileOverlay';
import { LandingPageVerticalsGrid } from './LandingPageVerticalsGrid';
import { landingMessages as messages, searchAroundMessage } from './landing.messages';
import { useLandingPageAnalytics } from './useLandingPageAnalytics';
import { VERTICALS_GRID_ITEM_HEIGHT } from './verticalsGridLayout';

/** Home shows what is near, without a search: the events of its location picker say so. */
const HOME_SEARCH = {};

interface LandingPageHeaderProps {
  /** Knows what the feed below is asked with, which a search from here goes on with. */
  feedProviderRef: RefObject<FeedHandle | null>;
  verticals: HomeTabScreenEntry[];
  cx?: Cx;
  testId?: string;
}

/** Invites to search, and tells around which place. */
export function LandingPageHeader({ feedProviderRef, verticals, cx, testId }: LandingPageHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { palette } = useTheme();
  const route = useRoute();
  const { expandHeader } = useScrollAwayContext();
  const { navigateToSearchSuggestionTab } = useSearchSuggestionTabNavigation();
  const { searchLocation, showLocationPicker } = useSearchLocationPicker({ searchParams: HOME_SEARCH });
  const { trackSearchBarClick, trackLocationPinClick } = useLandingPageAnalytics();
  // Focus rings are light here: the usual one has nearly the colour of the header.
  const lightRing = { outlineColor: palette.common.alwaysLight };
  const hasGrid = verticals.length > 1;
  const place = getPlaceName(searchLocation) ?? formatMessage(messages.setLocation);

  function openSearch() {
    trackSearchBarClick();
    expandHeader();
    navigateToSearchSuggestionTab(BrowseRoute.Items, {
      ...feedProviderRef.current?.searchParams,
      from: route.name,
    });
  }

  function openLocationPicker() {
    trackLocationPinClick();
    showLocationPicker();
  }

  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      <LinearGradient colors={palette.headerGradient} style={[styles.row, hasGrid && styles.rowBehindGrid]}>
        <ButtonBase
          onClick={openSearch}
          onLongClick={toggleDebugTileOverlay}
          cx={[styles.searchBar, lightRing]}
          testId={testId && `${testId}.SearchBar`}
        >
          <SearchOutlined color="primary" />
          <Text color="secondary" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
            {formatMessage(messages.searchLindora)}
          </Text>
        </ButtonBase>
        <ButtonBase
          aria-label={searchLocation && formatMessage(searchAroundMessage, { place })}
          onClick={openLocationPicker}
          hitSlop={4}
          cx={[styles.location, lightRing]}
          testId={testId && `${testId}.Location`}
        >
          <Pin htmlColor={palette.common.alwaysLight} fontSize="small" />
          <Text
            variant="secondaryBody1"
            noWrap
            maxFontSizeMultiplier={BAR_TEXT_GROWTH}
            cx={styles.place}
            testId={testId && `${testId}.LocationText`}
          >
            {place}
          </Text>
        </ButtonBase>
      </LinearGradient>
      {hasGrid && (
        <LandingPageVerticalsGrid
          screens={verticals}
          cx={styles.grid}
          testId={testId && `${testId}.Verticals`}
        />
      )}
    </Box>
  );
}

/** The town alone. Some ZIP codes belong to none. */
const getPlaceName = ({ locationName, zipcode }: LocationDetails = {}) =>
  locationName?.split(',')[0] || zipcode || undefined;

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  /** The header needs a background, as items pass below it. */
  root: { backgroundColor: palette.background.default },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), padding: spacing(1, 2, 2) },
  rowBehindGrid: { paddingBottom: spacing(2) + VERTICALS_GRID_ITEM_HEIGHT / 2 },
  grid: { marginTop: -VERTICALS_GRID_ITEM_HEIGHT / 2 },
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
  location: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
    maxWidth: '40%',
    height: 48,
  },
  place: { flexShrink: 1, color: palette.common.alwaysLight },
}));
