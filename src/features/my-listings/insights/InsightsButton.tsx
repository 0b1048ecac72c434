import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import Animated from 'react-native-reanimated';
import { Button } from '@/kit/core/Button';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { LightBulbOutlined } from '@/kit/core/icons/LightBulbOutlined';
import { SMALL_ELEMENT_DURATION } from '@/kit/core/KeyframeConfigs';
import { useTheme } from '@/kit/core/theme/useTheme';
import {
  insightsWithNumberMessage,
  insightsBannerMessages as messages,
  sellingInsightsMessage,
} from './insightsBanner.messages';
import { useSellerInsightsFeatureHighlight } from './useSellerInsightsFeatureHighlight';

interface InsightsButtonProps {
  /** How many listings could do better. */
  count: number;
  /** While the count is being asked for nothing points at the button. */
  isSettled: boolean;
  onClick: () => void;
}

/** As other small elements appear; their keyframes would take the button out of its row in a browser. */
const appearing = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.8 }] } },
  animationDuration: SMALL_ELEMENT_DURATION,
} as const;

const MOST_COUNTED = 10;

/** Leads to the insights, and is pointed out the first time that there are any. */
export function InsightsButton({ count, isSettled, onClick }: InsightsButtonProps) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const { showInsightsHighlight, showInsightsHighlightHandler } = useSellerInsightsFeatureHighlight(
    count > 0 && isSettled,
  );

  // Only where it stands for good can something point at it.
  const onAppeared = useEffectEvent(showInsightsHighlightHandler);
  useEffect(() => {
    const timer = setTimeout(() => onAppeared(), SMALL_ELEMENT_DURATION);
    return () => clearTimeout(timer);
  }, []);

  const shownCount = count > MOST_COUNTED ? `${MOST_COUNTED}+` : String(count);
  return (
    <FeatureHighlightElement
      ready={showInsightsHighlight}
      testId="SellerInsightsHighlight"
      animatedBorderProps={{ borderRadius: 24, borderWidth: 4 }}
      infoBoxProps={{
        content: formatMessage(sellingInsightsMessage, { count }),
        position: 'bottom',
        alignment: 'right',
        margin: spacing(3),
      }}
    >
      <Animated.View style={appearing}>
        <Button variant="primary" startIcon={LightBulbOutlined} onClick={onClick}>
          {count > 0
            ? formatMessage(insightsWithNumberMessage, { count: shownCount })
            : formatMessage(messages.insights)}
        </Button>
      </Animated.View>
    </FeatureHighlightElement>
  );
}
