import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getLDNavigationBackButton, getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedFormButton } from '@/kit/native/LDValidatedFormButton';
import { LDValidatedFormInput } from '@/kit/native/LDValidatedFormInput';
import { EmailValidator, RequiredValidator, type Validator } from '@/kit/native/validation/validators';
import { useRouteParams } from '@/navigation/useRouteParams';
import { getUserEmailMessages } from '../sign-up/getUserEmail.messages';
import { passwordResetMessages as messages } from './passwordReset.messages';
import { usePasswordReset } from './usePasswordReset';

const screen = AuthScreen.ResetPasswordThroughEmail;
/** E-mail addresses may end in a blank, which keyboards leave behind those that they suggest. */
const validateEmail: Validator = (text) => EmailValidator(text?.trim());
const validators = { email: [RequiredValidator, validateEmail] };
const { trackResetPasswordEventClick, trackAccountResetPasswordThrougEmailhShowEvent: trackShow } =
  LdAnalyticsAuthShared;

/** For people who forgot their password: a link to choose a new one comes by e-mail. */
export function PasswordResetScreen() {
  const { formatMessage } = useIntl();
  const [email, setEmail] = useState(useRouteParams<{ email: string }>().email ?? '');
  const { send, isSending } = usePasswordReset(email);

  useLogOnce(() => {
    trackShow(AuthScreenElement.Send);
    trackShow(AuthScreenElement.Cancel);
  });

  return (
    <LDScreen screenName={screen} dismissKeyboardOnTap>
      <LDValidatedForm validators={validators}>
        <LDStack direction="column" childSeparationStep={6}>
          <LDNavigationBar
            title={formatMessage(messages.title)}
            leftItems={[getLDNavigationBackButton()]}
            rightItems={[
              getLDNavigationCancelButton(screen, () =>
                trackResetPasswordEventClick(AuthScreenElement.Cancel),
              ),
            ]}
            baseTestID="reset-password-screen"
          />
          <LDMargin marginLeftStep={4} marginRightStep={4}>
            <LDStack direction="column" childSeparationStep={4} grow={1}>
              <LDText textAlign="center">{formatMessage(messages.note)}</LDText>
              <LDValidatedFormInput
                role="email"
                text={email}
                textChangeHandler={setEmail}
                keyboardType="email-address"
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete="email"
                returnKeyType="done"
                onSubmitEditing={send}
                title={formatMessage(messages.email)}
                hint={formatMessage(getUserEmailMessages.emailHint)}
                baseTestID="reset-password-screen"
              />
            </LDStack>
          </LDMargin>
          <LDMargin direction="column" marginLeftStep={4} marginRightStep={4}>
            <LDValidatedFormButton
              title={formatMessage(messages.send)}
              buttonType={email ? 'primary' : 'disabled'}
              loading={isSending}
              onClick={send}
              baseTestID="reset-password-screen.send-button"
            />
          </LDMargin>
        </LDStack>
      </LDValidatedForm>
    </LDScreen>
  );
}
