import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { useLogOnce } from '@/analytics/useLogOnce';
import { PhoenixPostFlowElementNames, PhoenixPostFlowScreenNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { IconButton } from '@/kit/core/IconButton';
import { Pause } from '@/kit/core/icons/Pause';
import { Play } from '@/kit/core/icons/Play';
import { BottomSheet, type BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OnboardingClip } from './OnboardingClip';
import { phoenixOnboardingMessages as messages } from './onboarding.messages';

const screen_name = PhoenixPostFlowScreenNames.OnboardingScreen;
const LARGEST_CLIP = 480;

/** Invites people to post camera first. */
export function PhoenixOnboardingBottomSheet({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  const { bottom } = useSafeAreaInsets();
  const size = Math.min(useWindowDimensions().width, LARGEST_CLIP);
  const sheet = useRef<BottomSheetHandle>(null);
  const [isPlaying, setIsPlaying] = useState(true);
  const { navigateToPostFlow } = usePostFlowNavigation();
  useLogOnce(() => LdAnalyticsApp.trackScreenView(screen_name));

  function accept() {
    phoenixTrackers.trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.TryItNow, { screen_name });
    sheet.current?.close();
    LDNavigation.performWhenAvailable(() => navigateToPostFlow(true));
  }
  function close() {
    phoenixTrackers.trackPhoenixUICloseEvent(PhoenixPostFlowElementNames.Onboarding, { screen_name });
    onClose();
  }

  return (
    <BottomSheet
      ref={sheet}
      portal={false}
      disableHandle
      enableOverDrag={false}
      enableDynamicSizing
      onClose={close}
      aria-label={formatMessage(messages.onboardingTitle)}
      testId="PhoenixOnboardingBottomSheet"
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom + 16 }}>
        <Box cx={styles.clip}>
          <OnboardingClip size={size} isPlaying={isPlaying} onEnd={() => setIsPlaying(false)} />
          <Box cx={styles.handle} />
          <IconButton
            aria-label={formatMessage(isPlaying ? messages.pause : messages.play)}
            onClick={() => setIsPlaying(!isPlaying)}
            cx={styles.player}
          >
            {isPlaying ? <Pause htmlColor={alwaysLight} /> : <Play htmlColor={alwaysLight} />}
          </IconButton>
        </Box>
        <Box cx={styles.content}>
          <Text component="h1" variant="h4" align="center">
            {formatMessage(messages.onboardingTitle)}
          </Text>
          <Button variant="primary" size="large" onClick={accept}>
            {formatMessage(messages.onboardingAction)}
          </Button>
          <Text variant="tertiaryBody2">{formatMessage(messages.onboardingLegal)}</Text>
        </Box>
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  clip: { alignItems: 'center', borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  handle: {
    position: 'absolute',
    top: spacing(1),
    width: 32,
    height: 4,
    borderRadius: 2,
    backgroundColor: palette.common.obsidian,
  },
  player: {
    position: 'absolute',
    left: spacing(1),
    bottom: spacing(1),
    width: 40,
    height: 40,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  content: { gap: spacing(2), margin: spacing(2) },
}));
