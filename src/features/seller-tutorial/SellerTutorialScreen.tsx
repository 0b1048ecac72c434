import { useIntl } from 'react-intl';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ActivationRoute } from '@/navigation/routes/onboarding';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useIsLoggedIn } from '@/state/session/session';
import { SellerTutorialHelpArticles } from './blocks/SellerTutorialHelpArticles';
import { SellerTutorialListingGrid } from './blocks/SellerTutorialListingGrid';
import { SellerTutorialNearbySearches } from './blocks/SellerTutorialNearbySearches';
import { SellerTutorialFooter } from './SellerTutorialFooter';
import { SellerTutorialGetStartedButton } from './SellerTutorialGetStartedButton';
import { SellerTutorialHeaderIcon } from './SellerTutorialHeaderIcon';
import { sellerTutorialMessages as messages, sellerTutorialDescription } from './sellerTutorial.messages';
import { useSellerTutorialDynamicContent } from './useSellerTutorialDynamicContent';

const ROUTE = ActivationRoute.SellerTutorial;
const TEST_ID = 'SellerTutorialScreen';

/** Invites people to post their first listing. */
export function SellerTutorialScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const isLoggedIn = useIsLoggedIn();
  const { loading, soldTiles, savedTiles, searchTerms } = useSellerTutorialDynamicContent();
  const { transitionBounds, transitionProgress, onScroll } = useButtonInView();
  useScreenEvents(ROUTE);

  return (
    <Screen name={ROUTE} edges={['top', 'left', 'right']}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        <ScreenHeader gutter rightAction={<CloseButton onClick={() => closeScreen()} />} />
        <SellerTutorialHeaderIcon />
        <Box cx={styles.texts}>
          <Text component="h1" variant="h2" align="center">
            {formatMessage(messages.title)}
          </Text>
          {!isLoggedIn && (
            <Text align="center">
              {formatMessage(sellerTutorialDescription, {
                strong: (chunks) => (
                  <Text key="strong" variant="primaryBody1">
                    {chunks}
                  </Text>
                ),
              })}
            </Text>
          )}
        </Box>
        <Box
          cx={styles.button}
          onLayout={({ nativeEvent: { layout } }) =>
            transitionBounds.set({ start: layout.y, end: layout.y + layout.height })
          }
          testId={`${TEST_ID}.inlineGetStarted`}
        >
          <SellerTutorialGetStartedButton />
        </Box>
        <Box cx={styles.blocks}>
          <SellerTutorialListingGrid
            title={formatMessage(messages.recentlySold)}
            loading={loading}
            tiles={soldTiles}
            testId={`${TEST_ID}.sold`}
          />
          <SellerTutorialNearbySearches
            loading={loading}
            terms={searchTerms}
            testId={`${TEST_ID}.searches`}
          />
          <SellerTutorialListingGrid
            title={formatMessage(messages.recentlySaved)}
            loading={loading}
            tiles={savedTiles}
            testId={`${TEST_ID}.saved`}
          />
          <SellerTutorialHelpArticles testId={`${TEST_ID}.help`} />
        </Box>
      </Animated.ScrollView>
      <SellerTutorialFooter transitionProgress={transitionProgress} />
    </Screen>
  );
}

/** How far the page's button has left the view at the top, frame by frame. */
function useButtonInView() {
  const transitionBounds = useSharedValue({ start: 0, end: 0 });
  const scrollValue = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollValue.set(contentOffset.y);
  });
  const transitionProgress = useDerivedValue(() => {
    const { start, end } = transitionBounds.get();
    return end > start ? interpolate(scrollValue.get(), [start, end], [0, 1], Extrapolation.CLAMP) : 0;
  });
  return { transitionBounds, transitionProgress, onScroll };
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(10) },
  texts: { gap: spacing(1), marginTop: spacing(2), marginBottom: spacing(3), marginHorizontal: spacing(2) },
  button: { marginHorizontal: spacing(3), marginBottom: spacing(8) },
  blocks: { gap: spacing(6) },
}));
