import { useIntl } from 'react-intl';
import { useRequestPushNotificationPermission } from '@/domain/permissions/push/useRequestPushNotificationPermission';
import { Screen } from '@/frame/Screen';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { setItem } from '@/state/storage/jsonStorage';
import { OnboardingSkipButton } from '../OnboardingSkipButton';
import { useOnboardingAnalytics } from '../useOnboardingAnalytics';
import { useOnboardingNavigation } from '../useOnboardingNavigation';
import { useOnboardingStep } from '../useOnboardingStep';
import { OnboardingMessageBubble } from './OnboardingMessageBubble';
import { pushPermissionMessages as messages } from './pushPermission.messages';
import { EXPERIMENT_HAS_RUN_KEY } from './useOnboardingPushPrimerOptedOutUsers';

const ROUTE = OnboardingRoute.OnboardingPushNotificationOptedOut;

/** Tells people who have turned notifications off what they miss. */
export function OnboardingPushNotificationOptedOutScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { trackSkipClick, trackNotificationNextClick } = useOnboardingAnalytics();
  const { requestNotificationPermissionWithOutPrompt } = useRequestPushNotificationPermission();
  const { completeStep } = useOnboardingNavigation();
  useOnboardingStep(ROUTE);

  function finish() {
    setItem(EXPERIMENT_HAS_RUN_KEY, true).catch(() => undefined);
    completeStep('notificationPermissions');
  }
  const { run: askAgain, loading } = useSingleAction(async () => {
    trackNotificationNextClick();
    await requestNotificationPermissionWithOutPrompt().catch(() => undefined);
    finish();
  });

  return (
    <Screen name={ROUTE}>
      <ScreenHeader
        gutter
        rightAction={
          <OnboardingSkipButton
            disabled={loading}
            onClick={() => {
              trackSkipClick();
              finish();
            }}
          />
        }
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <OnboardingMessageBubble color="primary" cx={styles.picture} />
        <Text component="h1" variant="h3" align="center">
          {formatMessage(messages.title)}
        </Text>
        <Text align="center">{formatMessage(messages.body)}</Text>
      </ScreenContent>
      <ScreenFooter gutter>
        <Button variant="primary" size="large" fullWidth loading={loading} onClick={() => askAgain()}>
          {formatMessage(messages.cta)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(2) },
  picture: { width: 72, height: 72 },
}));
