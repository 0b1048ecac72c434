import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { useMakeWay } from '@/navigation/useMakeWay';
import { Box } from '../Box';
import { commonActions } from '../dialog/commonActions.messages';
import { extractStringFromChildren } from '../extractString';
import { type Frame, measureOnScreen } from '../hooks/measureOnScreen';
import { Overlay } from '../Overlay';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { FeatureHighlightInfoBox } from './FeatureHighlightInfoBox';
import type { InfoBoxProps } from './getInfoBoxPositioning';

export interface Highlight {
  element: ViewInstance;
  /** The element's frame in the window as the highlight opens. */
  measurement: Frame;
  infoBoxProps: InfoBoxProps;
  animatedBorderProps?: { borderRadius: number; borderWidth: number };
  /** Distance between the element and the border. */
  highlightPadding?: number;
  testId?: string;
}

const PULSES = 6;
/** How often the highlight looks whether its element has moved. */
const LOOK_MS = 200;

/** Darkens all but one element and tells about it; a press anywhere closes it, or the end of its last pulse. */
export function FeatureHighlightOverlay({
  element,
  measurement: firstMeasurement,
  infoBoxProps,
  animatedBorderProps: { borderRadius, borderWidth } = { borderRadius: 24, borderWidth: 4 },
  highlightPadding = 0,
  testId,
  onClose,
}: Highlight & { onClose: () => void }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { transitions } = useTheme();
  useMakeWay(onClose);
  const measurement = useFollowedFrame(element, firstMeasurement);
  const pulse = useSharedValue(1);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const duration = 3 * transitions.duration.short;
    pulse.set(withRepeat(withTiming(0.3, { duration }), PULSES, true));
    const timer = setTimeout(() => close(), PULSES * duration);
    return () => clearTimeout(timer);
  }, [pulse, transitions]);

  const padding = highlightPadding + borderWidth;
  const frame = {
    left: measurement.x - padding,
    top: measurement.y - padding,
    width: measurement.width + 2 * padding,
    height: measurement.height + 2 * padding,
    borderRadius: borderRadius + padding,
  };
  const border = useAnimatedStyle(() => ({ opacity: pulse.get() }));

  return (
    <Overlay
      aria-label={extractStringFromChildren(infoBoxProps.content)}
      animationType="fade"
      leaveLabel={formatMessage(commonActions.close)}
      onLeave={onClose}
      testId={testId}
    >
      {(room) => (
        <Box cx={styles.screen}>
          <Animated.View style={[styles.hole, frame]} />
          <Animated.View style={[styles.border, frame, { borderWidth }, border]} />
          <FeatureHighlightInfoBox infoBoxProps={infoBoxProps} measurement={measurement} room={room} />
        </Box>
      )}
    </Overlay>
  );
}

/** Where the element stands. Nothing tells when it moves, as the offline banner above the app comes or goes. */
function useFollowedFrame(element: ViewInstance, first: Frame) {
  const [frame, setFrame] = useState(first);
  useEffect(() => {
    const follow = (now: Frame) => setFrame((last) => (last.x === now.x && last.y === now.y ? last : now));
    const timer = setInterval(() => measureOnScreen(element, follow), LOOK_MS);
    return () => clearInterval(timer);
  }, [element]);
  return frame;
}

const useStyles = makeStyles(({ palette }) => ({
  screen: { flex: 1, overflow: 'hidden', pointerEvents: 'none' },
  /** Shadows darken the rest of the screen: with only one, texts below would disturb the explanation. */
  hole: {
    position: 'absolute',
    boxShadow: Array(2).fill(`0 0 0 4000px ${palette.background.overlay}`).join(),
  },
  border: { position: 'absolute', borderColor: palette.primary.main },
}));
