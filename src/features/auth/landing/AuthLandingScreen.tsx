import { useIntl } from 'react-intl';
import { AuthScreen as AuthScreenName } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDLogoPrimary } from '@/kit/native/icons/LDLogoPrimary';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { landingMessages as messages } from '../auth.messages';
import { AuthDisclaimer } from '../layout/AuthDisclaimer';
import { AuthScreen, AuthScreenContent } from '../layout/AuthScreen';
import { AuthScreenFooter } from '../layout/AuthScreenFooter';
import { useAuthFlow } from '../useAuthFlow';
import { useLegacyAuthNavigation } from '../useLegacyAuthNavigation';
import { ProviderButtons, providerElements } from './ProviderButtons';
import { useProviderSignIns } from './useProviderSignIns';

const screen = AuthScreenName.AuthenticationLanding;
const { trackLoginUiEventClick, trackLoginUiEventShow } = LdAnalyticsAuthShared;

/** The first screen of the sign-in. */
export function AuthLandingScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { originScreenRoute, openNext } = useAuthFlow();
  const { onCancelClick, onAdPrivacyPress, onPressTos, onPressPolicy } = useLegacyAuthNavigation({
    screen,
    originScreenRoute,
  });

  usePerformanceView({ interactive: true });
  useLogOnce(() => {
    for (const element of providerElements) trackLoginUiEventShow(screen, element);
  });

  return (
    <LDScreen screenName={screen}>
      <ScreenHeader
        gutter
        leftAction={
          <BackButton icon="close" aria-label={formatMessage(commonActions.close)} onClick={onCancelClick} />
        }
      />
      <AuthScreen>
        <Box cx={styles.welcome}>
          <LDSVG localSVG={LDLogoPrimary} />
          <Text component="h1" variant="h3" align="center">
            {formatMessage(messages.title)}
          </Text>
          <Text color="secondary" align="center">
            {formatMessage(messages.text)}
          </Text>
        </Box>
        <AuthScreenContent>
          <ProviderButtons
            actions={{
              ...useProviderSignIns(),
              Email: { start: () => openNext(LDNavigableRoute.AuthEmailLanding) },
            }}
            onClick={(element) => trackLoginUiEventClick(screen, element, originScreenRoute)}
          />
          <AuthDisclaimer
            disclaimerVariant="Landing"
            onTermsClick={onPressTos}
            onPrivacyClick={onPressPolicy}
            cx={styles.disclaimer}
          />
        </AuthScreenContent>
        <Box cx={styles.footer}>
          <AuthScreenFooter onPrivacySettingsClick={onAdPrivacyPress} />
        </Box>
      </AuthScreen>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  // The welcome fills the height, so that the button below it lies where a thumb reaches it.
  welcome: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1.5),
    paddingBottom: spacing(5),
  },
  disclaimer: { marginTop: spacing(2), textAlign: 'center' },
  footer: { marginTop: spacing(4) },
}));
