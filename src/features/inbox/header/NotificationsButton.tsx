import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useInboxAlertCount } from '@/domain/inbox/InboxAlertCountProvider';
import { Badge } from '@/kit/core/Badge';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Bell } from '@/kit/core/icons/Bell';
import { BellOutlined } from '@/kit/core/icons/BellOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { notificationsButtonMessage } from './header.messages';

export const NOTIFICATIONS_ICON_TEST_ID = '.NotificationsIcon';
export const BELL_OUTLINED_ICON_TEST_ID = '.BellOutlinedIcon';
export const BELL_ICON_TEST_ID = '.BellIcon';
export const NOTIFICATIONS_BADGE_TEST_ID = '.NotificationsBadge';

interface NotificationsButtonProps {
  onClick?: () => void;
  /** True to ring the bell before its dot appears. */
  animateIcon?: boolean;
  outlinedIcon?: boolean;
  testId?: string;
}

/** Leads to the marketplace's notifications. Its dot waits until the button is looked at. */
export function NotificationsButton({
  onClick,
  animateIcon = false,
  outlinedIcon = false,
  testId,
}: NotificationsButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const count = useInboxAlertCount().unreadAlertCount?.notifications ?? 0;
  const { swing, fade } = useUnreadSign(count > 0, animateIcon);
  const Icon = outlinedIcon ? BellOutlined : Bell;
  const iconTestId = outlinedIcon ? BELL_OUTLINED_ICON_TEST_ID : BELL_ICON_TEST_ID;
  return (
    <Box testId={testId}>
      <IconButton
        aria-label={formatMessage(notificationsButtonMessage, { count })}
        onClick={onClick}
        testId={testId && testId + NOTIFICATIONS_ICON_TEST_ID}
      >
        <Animated.View style={[styles.bell, swing]}>
          <Icon testId={testId && testId + iconTestId} />
        </Animated.View>
      </IconButton>
      <Animated.View style={[styles.sign, fade]} testID={testId && testId + NOTIFICATIONS_BADGE_TEST_ID}>
        <Badge offsetX={14} offsetY={12}>
          <Box cx={styles.badged} />
        </Badge>
      </Animated.View>
    </Box>
  );
}

/** Shows the dot when the button is in sight, a moment later if it has been there before. */
function useUnreadSign(hasUnread: boolean, isRinging: boolean) {
  const isFocused = useIsFocused();
  const hasBeenShown = useRef(false);
  const opacity = useSharedValue(0);
  const rotation = useSharedValue(0);

  useEffect(() => {
    if (!hasUnread) opacity.set(0);
    if (!hasUnread || !isFocused || opacity.get() > 0) return;
    const delay = hasBeenShown.current ? 500 : 0;
    hasBeenShown.current = true;
    if (isRinging) rotation.set(withDelay(delay, withSpring(0, RING)));
    opacity.set(withDelay(delay + (isRinging ? 600 : 0), withTiming(1, { duration: 200 })));
  }, [hasUnread, isFocused, isRinging, opacity, rotation]);

  return {
    fade: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    swing: useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] })),
  };
}

const RING = { velocity: 200, mass: 3, damping: 15, stiffness: 400, restDisplacementThreshold: 1.5 };

const useStyles = makeStyles(({ touchTarget }) => ({
  /** The bell swings from its top. */
  bell: { transformOrigin: [12, 2, 0] },
  sign: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  badged: { width: touchTarget, height: touchTarget },
}));
