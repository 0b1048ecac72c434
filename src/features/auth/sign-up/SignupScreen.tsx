import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { AuthScreen } from '@/analytics/auth/authNames';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { formMessages as messages } from '../auth.messages';
import { AuthFormScreen } from '../form/AuthFormScreen';
import { EmailField } from '../form/EmailField';
import { NameField } from '../form/NameField';
import { PasswordField } from '../form/PasswordField';
import { useSignUpValidation } from '../form/useSignUpValidation';
import { useAuthFlow } from '../useAuthFlow';
import { useFocusWhenOpened } from '../useFocusWhenOpened';
import { useSignUp } from './useSignUp';

/** The form for a new account. */
export function SignupScreen() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { email, originPayload, onSuccessfulAuth, openNext } = useAuthFlow();
  const nameInput = useFocusWhenOpened();

  /** Leads to the log-in form, which may lie below with what has been typed there. */
  function logInInstead(typedEmail: string) {
    const { routes, index } = navigation.getState();
    if (routes[index - 1]?.name === LDNavigableRoute.AuthLogin) LDNavigation.goBack();
    else openNext(LDNavigableRoute.AuthLogin, { originPayload, onSuccessfulAuth, email: typedEmail });
  }

  return (
    <AuthFormScreen
      screen={AuthScreen.CreateAccount}
      title={formatMessage(messages.signUpTitle)}
      baseTestID="email-signup-screen"
      initialValues={{ name: '', email, password: '' }}
      validationSchema={useSignUpValidation()}
      onSubmit={useSignUp()}
      disclaimerVariant="SignUp"
      submitButton={{
        label: formatMessage(messages.agreeAndSignUp),
        testId: 'email-signup-screen.create-account.button',
      }}
      switchButton={{
        label: formatMessage(messages.needLogin),
        testId: 'email-signup-screen.login.button',
        onClick: logInInstead,
      }}
    >
      <NameField inputRef={nameInput} testId="email-signup-screen.name.input.text-entry" />
      <EmailField testId="email-signup-screen.email.input.text-entry" />
      <PasswordField isNew testId="email-signup-screen.password.input.text-entry" />
    </AuthFormScreen>
  );
}
