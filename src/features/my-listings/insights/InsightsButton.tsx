import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Button } from '@/kit/core/Button';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { LOOK_AROUND_DURATION } from '@/kit/core/highlight/lookAroundDuration';
import { measureOnScreen } from '@/kit/core/hooks/measureOnScreen';
import { LightBulbOutlined } from '@/kit/core/icons/LightBulbOutlined';
import { SMALL_ELEMENT_DURATION } from '@/kit/core/smallElementDuration';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useCallbackOnScreenFocus } from '@/navigation/useCallbackOnScreenFocus';
import { isTyping } from '@/platform/screen/isTyping';
import { useMyListingsEdit } from '../edit/MyListingsEditProvider';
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

const MOST_COUNTED = 10;

/** Button to the insights, pointed out the first time that there are any. */
export function InsightsButton({ count, isSettled, onClick }: InsightsButtonProps) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const { showInsightsHighlight, showInsightsHighlightHandler } = useSellerInsightsFeatureHighlight(
    useIsFocused() && count > 0 && isSettled,
  );

  const appearance = useSharedValue(0);
  const appearing = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ scale: 0.8 + 0.2 * appearance.get() }],
  }));
  useEffect(() => appearance.set(withTiming(1, { duration: SMALL_ELEMENT_DURATION })), [appearance]);
  const button = useRef<ViewInstance>(null);
  const { isEditing } = useMyListingsEdit();
  useCallbackOnScreenFocus({
    // Whoever searches or chooses by then, or has scrolled the button away, is shown it on another visit.
    callback: () => {
      if (!button.current || isTyping()) return;
      measureOnScreen(button.current, ({ y }) => y > 0 && showInsightsHighlightHandler());
    },
    enabled: !isEditing,
    delayInMilliSecond: LOOK_AROUND_DURATION,
  });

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
      <Animated.View ref={button} style={appearing}>
        <Button variant="primary" startIcon={LightBulbOutlined} onClick={onClick}>
          {count > 0
            ? formatMessage(insightsWithNumberMessage, { count: shownCount })
            : formatMessage(messages.insights)}
        </Button>
      </Animated.View>
    </FeatureHighlightElement>
  );
}
