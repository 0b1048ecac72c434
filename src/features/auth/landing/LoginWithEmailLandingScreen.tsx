import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { landingMessages as messages } from '../auth.messages';
import { AuthScreenFooterContainer } from '../layout/AuthScreen';
import { AuthScreenFooter } from '../layout/AuthScreenFooter';
import { LDLoginHeader } from '../layout/LDLoginHeader';
import { useAuthFlow } from '../useAuthFlow';
import { useLegacyAuthNavigation } from '../useLegacyAuthNavigation';

const screen = AuthScreen.EmailLanding;
const { trackLoginUiEventClick, trackLoginUiEventShow } = LdAnalyticsAuthShared;

/** Asks whether people have an account already. */
export function LoginWithEmailLandingScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { openNext } = useAuthFlow();
  const { onAdPrivacyPress } = useLegacyAuthNavigation({ screen });

  useEffect(() => {
    trackLoginUiEventShow(screen, AuthScreenElement.CreateAccount);
    trackLoginUiEventShow(screen, AuthScreenElement.LoginEmail);
  }, []);

  return (
    <LDScreen safeAreaMode="top" screenName={screen}>
      <LDLoginHeader
        noBackButton
        title={formatMessage(messages.emailTitle)}
        screen={screen}
        baseTestID="email-landing-screen"
      />
      <Box cx={styles.choice}>
        <Button
          variant="primary"
          size="large"
          fullWidth
          testId="email-landing-screen.signup.button"
          onClick={() => {
            trackLoginUiEventClick(screen, AuthScreenElement.CreateAccount);
            openNext(LDNavigableRoute.AuthSignup);
          }}
        >
          {formatMessage(messages.signUp)}
        </Button>
        <Button
          size="large"
          fullWidth
          testId="email-landing-screen.login.button"
          onClick={() => {
            trackLoginUiEventClick(screen, AuthScreenElement.LoginEmail);
            openNext(LDNavigableRoute.AuthLogin);
          }}
        >
          {formatMessage(messages.logIn)}
        </Button>
      </Box>
      <AuthScreenFooterContainer>
        <AuthScreenFooter onPrivacySettingsClick={onAdPrivacyPress} />
      </AuthScreenFooterContainer>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  choice: { flexGrow: 1, margin: spacing(2), gap: spacing(1) },
}));
