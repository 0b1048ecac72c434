import { useIntl } from 'react-intl';
import type { LayoutChangeEvent } from 'react-native';
import { Box } from '@/kit/core/Box';
import { MyOffers } from '@/kit/core/icons/MyOffers';
import {
  Animated,
  Easing,
  scheduleOnRN,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/kit/core/motion';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { tileMessages as messages } from './tile.messages';
import { useFeedGoodDealAnalytics } from './useFeedGoodDealAnalytics';

const timing = { duration: 300, easing: Easing.out(Easing.ease) };

/** Good deal badge in the corner of the photo; `animate` has it say what it means. */
export function GoodDealTileBadge({ animate = false }: { animate?: boolean }) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <MyOffers color="primary" testId="GoodDealTileBadge" />
      {animate && <Explanation />}
    </Box>
  );
}

/** The explanation unrolls from the icon: its text stands still and only what is seen of it grows. */
function Explanation() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { trackGoodDealBadgeAnimationEnd } = useFeedGoodDealAnalytics();
  const width = useSharedValue(0);
  const unrolled = useAnimatedStyle(() => ({ width: width.get() }));

  const unroll = ({ nativeEvent }: LayoutChangeEvent) =>
    width.set(
      withTiming(nativeEvent.layout.width, timing, (isFinished) => {
        'worklet';
        if (isFinished) scheduleOnRN(trackGoodDealBadgeAnimationEnd);
      }),
    );
  return (
    <Animated.View style={[styles.seen, unrolled]}>
      <Box cx={styles.line}>
        <Box onLayout={unroll}>
          <Text variant="secondaryBody1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
            {formatMessage(messages.goodDeal)}
          </Text>
        </Box>
      </Box>
    </Animated.View>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing(0.25, 0.75, 0.75, 0.25),
    borderBottomRightRadius: spacing(2),
    backgroundColor: palette.background.default,
  },
  seen: { alignSelf: 'stretch', overflow: 'hidden' },
  // Line width for any language, so that the text has its own width in it.
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 300,
    flexDirection: 'row',
    alignItems: 'center',
  },
  text: { paddingLeft: spacing(0.5), paddingRight: spacing(1), color: palette.text.link },
}));
