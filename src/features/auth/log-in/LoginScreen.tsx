import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { formMessages as messages } from '../auth.messages';
import { AuthFormScreen } from '../form/AuthFormScreen';
import { EmailField } from '../form/EmailField';
import { PasswordField } from '../form/PasswordField';
import { useLoginValidation } from '../form/useLoginValidation';
import { useAuthFlow } from '../useAuthFlow';
import { useFocusWhenOpened } from '../useFocusWhenOpened';
import { ForgotPasswordLink } from './ForgotPasswordLink';
import { useLogin } from './useLogin';

const screen = AuthScreen.EmailLogin;
const { trackLoginUiEventClick, trackLoginUiEventShow } = LdAnalyticsAuthShared;

/** The log-in by e-mail address and password. */
export function LoginScreen() {
  const { formatMessage } = useIntl();
  const { email, originPayload, openNext } = useAuthFlow();
  const focusedInput = useFocusWhenOpened();
  const otherInput = useRef<TextInputInstance>(null);
  const [emailInput, passwordInput] = email ? [otherInput, focusedInput] : [focusedInput, otherInput];

  useEffect(() => {
    trackLoginUiEventShow(screen, AuthScreenElement.Login);
    trackLoginUiEventShow(screen, AuthScreenElement.CreateAccount);
  }, []);

  function signUpInstead(typedEmail: string) {
    trackLoginUiEventClick(screen, AuthScreenElement.CreateAccount);
    openNext(LDNavigableRoute.AuthSignup, { originPayload, email: typedEmail });
  }

  return (
    <AuthFormScreen
      screen={screen}
      title={formatMessage(messages.logInTitle)}
      baseTestID="email-login-screen"
      initialValues={{ email, password: '' }}
      validationSchema={useLoginValidation()}
      onSubmit={useLogin()}
      disclaimerVariant="Login"
      submitButton={{
        label: formatMessage(messages.agreeAndLogin),
        testId: 'email-login-screen.login.button',
      }}
      switchButton={{
        label: formatMessage(messages.needSignUp),
        testId: 'email-login-screen.create-account.button',
        onClick: signUpInstead,
      }}
      refusedInput={passwordInput}
    >
      <EmailField inputRef={emailInput} testId="email-login-screen.email.input.text-entry" />
      <PasswordField inputRef={passwordInput} testId="email-login-screen.password.input.text-entry" />
      <ForgotPasswordLink testId="email-login-screen.forgot-password.text" />
    </AuthFormScreen>
  );
}
