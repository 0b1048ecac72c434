import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { Screen } from '@/frame/Screen';
import { OpenLetterWithBackgroundHero } from '@/kit/core/icons/OpenLetterWithBackgroundHero';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ConfirmCurrentEmailFlowPage } from '@/kit/features/auth/ConfirmCurrentEmailFlowPage';
import { ConfirmEmailHeader } from './ConfirmEmailHeader';
import { confirmEmailBodies, confirmEmailMessages as messages } from './confirmEmail.messages';
import { useConfirmationEmail } from './useConfirmationEmail';

/** Says where the e-mail went. Its link is opened outside of the app, and people then try again. */
export function ConfirmCurrentEmailSentScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { send, email } = useConfirmationEmail(
    AuthScreen.ForceEmailVerificationSent,
    AuthScreenElement.Resend,
  );
  return (
    <Screen name="ConfirmCurrentEmailSent">
      <ConfirmEmailHeader closeTestId="ConfirmCurrentEmailSentCloseButton" />
      <ScreenContent gutter cx={styles.content}>
        <ConfirmCurrentEmailFlowPage
          icon={<OpenLetterWithBackgroundHero cx={styles.hero} />}
          titleText={formatMessage(messages.sentTitle)}
          bodyText={formatMessage(confirmEmailBodies.sent, { email })}
          secondaryButtonText={formatMessage(messages.resend)}
          secondaryButtonAction={send}
          ariaButtonLabel={formatMessage(messages.resend)}
          testId="resend-email"
        />
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { marginVertical: spacing(4) },
  hero: { width: 160, height: 160 },
}));
