import { useWindowDimensions } from 'react-native';
import { usePerformanceNavigationTracking } from '@/analytics/performance/navigationTiming';
import type { HomeTabScreenEntry } from '@/domain/search/verticals/useHomeTabScreens';
import { Box } from '@/kit/core/Box';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { BrowseRoute } from '@/navigation/routes/search';
import { useHomeTabNavigation } from '../tabs/useHomeTabNavigation';
import { LandingPageVerticalsGridItem } from './LandingPageVerticalsGridItem';
import { useLandingPageAnalytics } from './useLandingPageAnalytics';
import { GRID_GAP, GRID_MARGIN, getVerticalsGridLayout, splitIntoRows } from './verticalsGridLayout';

interface LandingPageVerticalsGridProps {
  screens: HomeTabScreenEntry[];
  cx?: Cx;
  testId?: string;
}

/** The ways into the parts of the marketplace. */
export function LandingPageVerticalsGrid({ screens, cx, testId }: LandingPageVerticalsGridProps) {
  const styles = useStyles();
  const { gridItemWidth, gridItemHeight, numberOfRows } = getVerticalsGridLayout(
    useWindowDimensions(),
    screens.length,
  );
  const { collapseHeader } = useScrollAwayContext();
  const { navigateToHomeTab } = useHomeTabNavigation();
  const { startNavigationTracking } = usePerformanceNavigationTracking();
  const { trackVerticalCTAClick } = useLandingPageAnalytics();

  function open({ name }: HomeTabScreenEntry) {
    trackVerticalCTAClick(name);
    if (name === BrowseRoute.Items) {
      // Items for sale stand on this page already.
      collapseHeader();
      return;
    }
    startNavigationTracking(name);
    navigateToHomeTab(name);
  }

  return (
    <Box cx={[styles.grid, cx]} testId={testId}>
      {splitIntoRows(screens, numberOfRows).map((row) => (
        <Box key={row[0]?.name} cx={styles.row}>
          {row.map((screen) => (
            <LandingPageVerticalsGridItem
              key={screen.name}
              screen={screen}
              width={gridItemWidth}
              height={gridItemHeight}
              onClick={open}
            />
          ))}
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  grid: { gap: GRID_GAP, paddingHorizontal: GRID_MARGIN, paddingBottom: GRID_GAP },
  row: { flexDirection: 'row', justifyContent: 'center', gap: GRID_GAP },
}));
