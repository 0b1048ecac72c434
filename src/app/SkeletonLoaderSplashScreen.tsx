import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppTimingMark, markAppTiming } from '@/analytics/performance/appTiming';
import { useExperiment } from '@/config/experiments/useExperiment';
import { landingMessages } from '@/features/home/landing/landing.messages';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Box } from '@/kit/core/Box';
import { Pin } from '@/kit/core/icons/Pin';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { SkeletonBox, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { splash } from '@/platform/screen/splash';
import { selectIsNavigationReady } from '@/state/slices/navigation';
import { selectOnboardingSteps } from '@/state/slices/onboarding';
import { useAppSelector } from '@/state/store';

const many = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Whether this session began with the first steps still open. Later steps don't change it. */
const useInitialOnboardingExperimentState = () => {
  const steps = useAppSelector(selectOnboardingSteps);
  const [sessionQualifiesForOnboarding] = useState(() => !steps.searchLocation?.completed);
  return { sessionQualifiesForOnboarding };
};

/** Draws the outline of the home screen in place of the phone's splash, until there is a screen to see. */
export const SkeletonLoaderSplashScreen = () => {
  const isEnabled = useExperiment('core_skeleton_loader_splash_screen').get('enabled');
  const { sessionQualifiesForOnboarding } = useInitialOnboardingExperimentState();
  const isNavigationReady = useAppSelector(selectIsNavigationReady);
  const isShown = isEnabled && !sessionQualifiesForOnboarding;

  useEffect(() => {
    if (isShown) splash.hide();
  }, [isShown]);
  useEffect(() => markAppTiming(AppTimingMark.JSAppSkeletonLoaderTime), []);

  return isShown && !isNavigationReady ? <HomeOutline /> : null;
};

const HomeOutline = () => {
  const styles = useStyles();
  const { palette } = useTheme();
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const tabBar = useBottomTabBarStyle();
  const verticalTile = { width: (width - 56) / 4 };
  const feedTile = (width - 16) / 3;

  return (
    <Box cx={styles.layer} testId="SkeletonLoaderSplashScreen">
      <LinearGradient
        colors={palette.headerGradient}
        style={[styles.header, { height: 108 + top, paddingTop: top + 8 }]}
      >
        <Box cx={styles.searchBox}>
          <SearchOutlined color="primary" />
          <Text color="secondary">{formatMessage(landingMessages.searchLindora)}</Text>
        </Box>
        <Pin htmlColor={palette.common.alwaysLight} />
        <SkeletonText width={100} />
      </LinearGradient>
      <Box cx={styles.verticals}>
        {many(8).map((tile) => (
          <Box key={tile} cx={[styles.vertical, verticalTile]}>
            <SkeletonBox width={24} height={24} />
            <SkeletonText width={40} />
          </Box>
        ))}
      </Box>
      <SkeletonBox height={48} borderRadius={0} />
      <Box cx={styles.feedHeader}>
        <SkeletonText variant="h5" width={80} />
        <SkeletonBox width={32} height={24} />
      </Box>
      <SkeletonBox width={320} height={50} cx={styles.ad} />
      <Box cx={styles.feed}>
        {many(15).map((tile) => (
          <SkeletonBox key={tile} width={feedTile} height={feedTile} borderRadius={4} cx={styles.feedTile} />
        ))}
      </Box>
      <Box cx={[styles.tabBar, { height: tabBar.totalHeight }]}>
        {many(5).map((tab) => (
          <Box key={tab} cx={[styles.tab, { height: tabBar.height }]}>
            <SkeletonBox width={24} height={24} />
            <SkeletonText width={40} />
          </Box>
        ))}
      </Box>
    </Box>
  );
};

const useStyles = makeStyles(({ palette, spacing }) => ({
  layer: { position: 'absolute', inset: 0, backgroundColor: palette.background.default },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1), paddingHorizontal: spacing(2) },
  searchBox: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderRadius: 24,
    backgroundColor: palette.common.white,
  },
  verticals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 12,
    marginTop: -42,
    marginBottom: 12,
  },
  vertical: {
    height: 72,
    margin: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.common.white,
  },
  feedHeader: { flexDirection: 'row', justifyContent: 'space-between', padding: spacing(2) },
  ad: { alignSelf: 'center', marginBottom: spacing(1) },
  feed: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', paddingHorizontal: 2 },
  feedTile: { margin: 2 },
  tabBar: { flexDirection: 'row', paddingTop: 4, backgroundColor: palette.background.default },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
