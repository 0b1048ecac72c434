import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { AuthScreen as AuthScreenName } from '@/analytics/auth/authNames';
import type { SignInParams } from '@/domain/session/useAuthNavigation';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDLogoPrimary } from '@/kit/native/icons/LDLogoPrimary';
import { LDEmailLoginButton } from '@/kit/native/LDLoginButton';
import { LDSVG } from '@/kit/native/LDSVG';
import type { NavigationPayload } from '@/navigation/router/types';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { landingMessages as messages } from '../auth.messages';
import { AuthScreen, AuthScreenContent, AuthScreenFooterContainer } from '../layout/AuthScreen';
import { AuthScreenFooter } from '../layout/AuthScreenFooter';
import { openAuthScreenWithOriginalPayload } from '../openAuthScreens';
import type { AuthFlowParams } from '../originPayload';
import { useLegacyAuthNavigation } from '../useLegacyAuthNavigation';

/** The first screen of the sign-in. */
export function AuthLandingScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const close = useCloseScreen({ wholeFlow: true });
  const { onAdPrivacyPress } = useLegacyAuthNavigation({ screen: AuthScreenName.AuthenticationLanding });
  const { redirectedFrom, ...flow } = useSignInPurpose();

  return (
    <LDScreen screenName={AuthScreenName.AuthenticationLanding}>
      <ScreenHeader
        gutter
        leftAction={
          <BackButton icon="close" aria-label={formatMessage(commonActions.close)} onClick={() => close()} />
        }
      />
      <AuthScreen>
        <AuthScreenContent>
          <Box cx={styles.welcome}>
            <LDSVG localSVG={LDLogoPrimary} />
            <Text component="h1" variant="h3" align="center">
              {formatMessage(messages.title)}
            </Text>
            <Text color="secondary" align="center">
              {formatMessage(messages.text)}
            </Text>
          </Box>
          <LDEmailLoginButton
            isFullWidth
            buttonText={formatMessage(messages.email)}
            baseTestID="auth-landing-screen.login-buttons.email"
            onClick={() =>
              openAuthScreenWithOriginalPayload(LDNavigableRoute.AuthEmailLanding, flow, { redirectedFrom })
            }
          />
        </AuthScreenContent>
        <AuthScreenFooterContainer>
          <AuthScreenFooter onPrivacySettingsClick={onAdPrivacyPress} />
        </AuthScreenFooterContainer>
      </AuthScreen>
    </LDScreen>
  );
}

/** What was wanted when the sign-in was asked for: by a guarded screen, by the router, or by a button. */
function useSignInPurpose(): AuthFlowParams &
  Pick<NavigationPayload['details']['metaData'], 'redirectedFrom'> {
  const { redirect, onSuccessfulAuth } = useRouteParams<SignInParams>();
  const { details }: Partial<NavigationPayload> = useRoute().params ?? {};
  const redirectedFrom = details?.metaData.redirectedFrom;
  const originPayload = redirectedFrom?.payload ?? (redirect && { props: { redirect } });
  return { originPayload, onSuccessfulAuth, redirectedFrom };
}

const useStyles = makeStyles(({ spacing }) => ({
  welcome: { alignItems: 'center', gap: spacing(1.5), paddingTop: spacing(6), paddingBottom: spacing(5) },
}));
