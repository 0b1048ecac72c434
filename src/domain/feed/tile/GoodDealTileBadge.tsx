import { useIntl } from 'react-intl';
import Animated, { Easing, LinearTransition } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MyOffers } from '@/kit/core/icons/MyOffers';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { tileMessages as messages } from './tile.messages';
import { useFeedGoodDealAnalytics } from './useFeedGoodDealAnalytics';

const DURATION = 300;
/** Browsers know it in this form only. */
const EASE_OUT = Easing.bezier(0, 0, 0.58, 1);

/** A tag in the corner of the photo; `animate` has it say what it means. */
export function GoodDealTileBadge({ animate = false }: { animate?: boolean }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { trackGoodDealBadgeAnimationEnd } = useFeedGoodDealAnalytics();
  const grow = LinearTransition.duration(DURATION)
    .easing(EASE_OUT)
    .withCallback((isFinished) => {
      'worklet';
      if (isFinished) scheduleOnRN(trackGoodDealBadgeAnimationEnd);
    });
  return (
    <Animated.View layout={grow} style={styles.root}>
      <MyOffers color="primary" testId="GoodDealTileBadge" />
      {animate && (
        <Text variant="secondaryBody1" cx={styles.text}>
          {formatMessage(messages.goodDeal)}
        </Text>
      )}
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
    overflow: 'hidden',
    padding: spacing(0.25, 0.75, 0.75, 0.25),
    borderBottomRightRadius: spacing(2),
    backgroundColor: palette.background.default,
  },
  text: { paddingLeft: spacing(0.5), paddingRight: spacing(1), color: palette.text.link },
}));
