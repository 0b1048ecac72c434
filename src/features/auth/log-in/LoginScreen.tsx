import { Formik } from 'formik';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreenElement, AuthScreen as AuthScreenName } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useLoginValidation } from '@/domain/session/useLoginValidation';
import { LDScreen } from '@/frame/LDScreen';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { formMessages as messages } from '../auth.messages';
import { AuthScreen, AuthScreenContent, AuthScreenFooterContainer } from '../layout/AuthScreen';
import { AuthScreenFooter } from '../layout/AuthScreenFooter';
import { LDLoginHeader } from '../layout/LDLoginHeader';
import { LoginForm } from './LoginForm';
import { type Credentials, useLogin } from './useLogin';

const screen = AuthScreenName.EmailLogin;

/** The log-in by e-mail address and password. */
export function LoginScreen() {
  const { formatMessage } = useIntl();
  const validationSchema = useLoginValidation();
  const logIn = useLogin();
  const { run: submit, loading } = useSingleAction(
    async ({ email, password }: Credentials, setErrors: (errors: Partial<Credentials>) => void) => {
      const errors = await logIn({ email: email.trim(), password });
      setErrors({ ...errors });
    },
  );

  useEffect(() => {
    LdAnalyticsAuthShared.trackLoginUiEventShow(screen, AuthScreenElement.Login);
    LdAnalyticsAuthShared.trackLoginUiEventShow(screen, AuthScreenElement.CreateAccount);
  }, []);

  return (
    <LDScreen screenName={screen} dismissKeyboardOnTap>
      <LDLoginHeader
        title={formatMessage(messages.logInTitle)}
        screen={screen}
        baseTestID="email-login-screen"
      />
      <AuthScreen>
        <AuthScreenContent>
          <Formik<Credentials>
            initialValues={{ email: '', password: '' }}
            validationSchema={validationSchema}
            validateOnBlur={false}
            onSubmit={(values, { setErrors }) => submit(values, setErrors)}
          >
            <LoginForm loading={loading} />
          </Formik>
        </AuthScreenContent>
        <AuthScreenFooterContainer>
          <AuthScreenFooter />
        </AuthScreenFooterContainer>
      </AuthScreen>
    </LDScreen>
  );
}
