import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { Button } from '@/kit/core/Button';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { formMessages as messages } from '../auth.messages';
import { EmailField } from '../fields/EmailField';
import { PasswordField } from '../fields/PasswordField';
import { SlowNotice } from '../fields/SlowNotice';
import { useCommonStyles } from '../fields/useCommonStyles';
import { AuthDisclaimer } from '../layout/AuthDisclaimer';
import { useAuthFlow } from '../useAuthFlow';
import { useFocusWhenOpened } from '../useFocusWhenOpened';
import { useLegacyAuthNavigation } from '../useLegacyAuthNavigation';
import { ForgotPasswordLink } from './ForgotPasswordLink';

const screen = AuthScreen.EmailLogin;

export function LoginForm({ loading }: { loading: boolean }) {
  const { formatMessage } = useIntl();
  const styles = useCommonStyles();
  const { originPayload, originScreenRoute, openNext } = useAuthFlow();
  const { onPressTos, onPressPolicy } = useLegacyAuthNavigation({ screen, originScreenRoute });
  const emailInput = useFocusWhenOpened();

  return (
    <Form cx={styles.form}>
      <EmailField inputRef={emailInput} testId="email-login-screen.email.input.text-entry" />
      <PasswordField testId="email-login-screen.password.input.text-entry" />
      <ForgotPasswordLink testId="email-login-screen.forgot-password.text" />
      <AuthDisclaimer
        disclaimerVariant="Login"
        onTermsClick={onPressTos}
        onPrivacyClick={onPressPolicy}
        cx={styles.authDisclaimer}
      />
      <SubmitButton loading={loading} fullWidth testId="email-login-screen.login.button">
        {formatMessage(messages.agreeAndLogin)}
      </SubmitButton>
      <SlowNotice isWaiting={loading} />
      <Button
        variant="flat"
        testId="email-login-screen.create-account.button"
        cx={styles.secondaryButton}
        onClick={() => {
          LdAnalyticsAuthShared.trackLoginUiEventClick(screen, AuthScreenElement.CreateAccount);
          openNext(LDNavigableRoute.AuthSignup, { originPayload });
        }}
      >
        {formatMessage(messages.needSignUp)}
      </Button>
    </Form>
  );
}
