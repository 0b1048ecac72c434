import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/logEvent';
import { getNetworkStateParams } from '@/analytics/networkState';
import { Box } from '@/kit/core/Box';
import { useInternalOpenCloseStateTransition } from '@/kit/core/dialog/useInternalOpenCloseStateTransition';
import { useAnnouncement } from '@/kit/core/hooks/useAnnouncement';
import { NetworkConnectionLostOutlined } from '@/kit/core/icons/NetworkConnectionLostOutlined';
import {
  Animated,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from '@/kit/core/motion';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { OS } from '@/platform/device/os';
import { selectNetworkRequests } from '@/state/slices/network';
import { useAppSelector } from '@/state/store';
import { offlineMessages } from './offline.messages';
import { useShouldShowNoNetworkBanner } from './useShouldShowNoNetworkBanner';

const SLIDE_MS = 500;
const FLASH_INTERVAL_MS = 2000;
const FLASH_SPRING = { mass: 1, damping: 100, stiffness: 1000 };
const extraHeight = { android: 25, ios: 16 }[OS];

/** Tells above the app that the connection is down or poor. The app makes room for it: headers hold controls. */
export function NoNetworkConnectionBanner() {
  const { showBanner, wasLastRequestNetworkError, networkStatus: status } = useShouldShowNoNetworkBanner();
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const height = useSafeAreaInsets().top + extraHeight;
  const { internalOpen, transition } = useInternalOpenCloseStateTransition(showBanner, undefined, SLIDE_MS);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: (transition.get() - 1) * height }] }));
  const flash = useFlash(wasLastRequestNetworkError);
  useStatusLog(status, showBanner);

  const message = internalOpen && formatMessage(offlineMessages[status === 'up' ? 'down' : status]);
  useAnnouncement(showBanner && message);

  if (!internalOpen) return null;
  return (
    <Box cx={styles.room}>
      <Animated.View style={[styles.root, { height }, slide]} testID="NoNetworkConnectionBanner">
        <Animated.View style={[styles.strip, flash]} />
        <Box cx={styles.content}>
          <NetworkConnectionLostOutlined cx={styles.icon} />
          <Text variant="secondaryBody2" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
            {message}
          </Text>
        </Box>
      </Animated.View>
    </Box>
  );
}

/** Flashes the banner at each request that fails for want of a connection, but not too often. */
function useFlash(isFailure: boolean) {
  const requests = useAppSelector(selectNetworkRequests);
  const lastFlash = useRef(0);
  const scale = useSharedValue(1);
  const opacity = useSharedValue(0);

  useEffect(() => {
    if (!isFailure || Date.now() - lastFlash.current < FLASH_INTERVAL_MS) return;
    lastFlash.current = Date.now();
    scale.set(withSequence(withSpring(1.3, FLASH_SPRING), withSpring(1, FLASH_SPRING)));
    opacity.set(
      withSequence(
        withTiming(1, { duration: 50 }),
        withTiming(0, { duration: 500, easing: Easing.out(Easing.ease) }),
      ),
    );
  }, [requests, isFailure, scale, opacity]);

  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
}

function useStatusLog(status: string, shown: boolean) {
  const seen = useRef(status);
  const log = useEffectEvent(() => {
    if (seen.current === status) return;
    seen.current = status;
    logEvent('ld_network_banner', { shown, network_status: status, ...getNetworkStateParams() });
  });
  useEffect(() => log(), [status]);
}

const useStyles = makeStyles(({ palette }) => ({
  // Room for the banner below the status bar only: screens keep clear of the status bar by themselves.
  room: { height: extraHeight, zIndex: 1, pointerEvents: 'none' },
  root: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    backgroundColor: palette.common.limestone,
  },
  strip: {
    ...StyleSheet.absoluteFill,
    top: 'auto',
    height: 24,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: palette.common.paintbrushRed,
    backgroundColor: palette.common.overlayBackground,
  },
  content: { height: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  icon: { width: 15, height: 15 },
}));
