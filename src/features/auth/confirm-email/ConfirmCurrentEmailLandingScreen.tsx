import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { Screen } from '@/frame/Screen';
import { Button } from '@/kit/core/Button';
import { HappyGroupHero } from '@/kit/core/icons/HappyGroupHero';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ConfirmCurrentEmailFlowPage } from '@/kit/features/auth/ConfirmCurrentEmailFlowPage';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ConfirmCurrentEmailRoute } from '@/navigation/routes/account';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ConfirmEmailHeader } from './ConfirmEmailHeader';
import { confirmEmailBodies, confirmEmailMessages as messages } from './confirmEmail.messages';
import { type ConfirmCurrentEmailParams, useConfirmationEmail } from './useConfirmationEmail';

/** Offers to send the e-mail. Left before that, the request that waits for it is told so, once. */
export function ConfirmCurrentEmailLandingScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { onFlowAborted } = useRouteParams<ConfirmCurrentEmailParams>();
  const isSent = useRef(false);

  const { send, email } = useConfirmationEmail(
    AuthScreen.ForceEmailVerificationLanding,
    AuthScreenElement.SendMagicLink,
    (params) => {
      isSent.current = true;
      params.onEmailSent?.();
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(ConfirmCurrentEmailRoute.ConfirmCurrentEmailSent, params),
      );
    },
  );

  const leave = useEffectEvent(() => {
    if (!isSent.current) onFlowAborted?.();
  });
  useEffect(() => () => leave(), []);

  return (
    <Screen name="ConfirmCurrentEmailLanding">
      <ConfirmEmailHeader closeTestId="ConfirmCurrentEmailLandingCloseButton" />
      <ScreenContent gutter cx={styles.content}>
        <ConfirmCurrentEmailFlowPage
          icon={<HappyGroupHero cx={styles.hero} />}
          titleText={formatMessage(messages.title)}
          bodyText={formatMessage(confirmEmailBodies.landing, { email })}
          expandVertically
          testId="send-email"
        />
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          size="large"
          fullWidth
          onClick={send}
          testId="ConfirmCurrentEmailLandingSendEmail"
        >
          {formatMessage(messages.button)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { marginVertical: spacing(4) },
  hero: { width: 160, height: 160 },
}));
