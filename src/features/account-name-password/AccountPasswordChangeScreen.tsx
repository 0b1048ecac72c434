import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useLogOnce } from '@/analytics/useLogOnce';
import { newPasswordMessages } from '@/domain/account/newPassword.messages';
import { openForgotPassword } from '@/domain/session/openForgotPassword';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Link } from '@/kit/core/Link';
import type { LDInputHandle } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedFormButton } from '@/kit/native/LDValidatedFormButton';
import { LDValidatedFormInput } from '@/kit/native/LDValidatedFormInput';
import { PasswordValidators, RequiredValidator } from '@/kit/native/validation/validators';
import { changePasswordMessages as messages } from './changePassword.messages';
import { type Passwords, useChangePassword } from './useChangePassword';

const { Cancel, ForgotPassword, Submit } = AuthScreenElement;
const { trackAccountResetPasswordChangePasswordShowEvent: trackShow, trackChangePasswordEventClick } =
  LdAnalyticsAuthShared;

const SCREEN_NAME = AuthScreen.ChangePassword;
const TEST_ID = 'change-password-screen';
const validators = {
  oldPassword: [RequiredValidator],
  newPassword: PasswordValidators,
  confirmPassword: PasswordValidators,
};
const secret = { secureTextEntry: true, autoCapitalize: 'none', autoCorrect: false } as const;

/** Changes the password of people who know the one they have. */
export function AccountPasswordChangeScreen() {
  const { formatMessage } = useIntl();
  const { user } = useCurrentUser();
  const [passwords, setPasswords] = useState<Passwords>({ current: '', next: '', confirmation: '' });
  const [weakness, setWeakness] = useState<string | null>(null);
  const { submit, isSaving, currentError, confirmationError, forgetErrors } = useChangePassword(passwords);
  const nextField = useRef<LDInputHandle>(null);
  const confirmationField = useRef<LDInputHandle>(null);
  const isFilled = Object.values(passwords).every(Boolean);

  useLogOnce(() => {
    trackShow(Cancel);
    trackShow(ForgotPassword);
    trackShow(Submit);
  });

  const change = (field: keyof Passwords) => (text: string) =>
    setPasswords((others) => ({ ...others, [field]: text }));

  return (
    <LDScreen screenName={SCREEN_NAME} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[getLDNavigationCancelButton(SCREEN_NAME, () => trackChangePasswordEventClick(Cancel))]}
        baseTestID={TEST_ID}
      />
      <LDValidatedForm validators={validators}>
        <LDScrollView onlyScrollsWhenNeeded>
          <LDMargin direction="column" marginStep={4}>
            <LDStack direction="column" childSeparationStep={4}>
              <LDValidatedFormInput
                {...secret}
                role="oldPassword"
                title={formatMessage(messages.current)}
                leftHelperText={formatMessage(messages.currentInfo)}
                text={passwords.current}
                textChangeHandler={change('current')}
                error={currentError}
                autoComplete="current-password"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => nextField.current?.focus()}
                baseTestID={`${TEST_ID}.current`}
              />
              <Link
                onClick={() => {
                  trackChangePasswordEventClick(ForgotPassword);
                  openForgotPassword(SCREEN_NAME, false, user?.account?.email ?? '');
                }}
              >
                {formatMessage(messages.forgot)}
              </Link>
              <LDValidatedFormInput
                {...secret}
                ref={nextField}
                role="newPassword"
                title={formatMessage(newPasswordMessages.next)}
                text={passwords.next}
                textChangeHandler={(text) => {
                  change('next')(text);
                  forgetErrors();
                }}
                validateOnChange
                validatedOnChangeAction={setWeakness}
                autoComplete="new-password"
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => confirmationField.current?.focus()}
                baseTestID={`${TEST_ID}.new`}
              />
              <LDValidatedFormInput
                {...secret}
                ref={confirmationField}
                role="confirmPassword"
                title={formatMessage(newPasswordMessages.confirmation)}
                text={passwords.confirmation}
                textChangeHandler={change('confirmation')}
                error={confirmationError}
                autoComplete="new-password"
                returnKeyType="done"
                onSubmitEditing={submit}
                baseTestID={`${TEST_ID}.confirmation`}
              />
              <LDValidatedFormButton
                title={formatMessage(newPasswordMessages.submit)}
                buttonType={isFilled ? 'primary' : 'disabled'}
                disabled={Boolean(weakness || currentError || confirmationError)}
                loading={isSaving}
                onClick={submit}
                baseTestID={`${TEST_ID}.submit`}
              />
            </LDStack>
          </LDMargin>
        </LDScrollView>
      </LDValidatedForm>
    </LDScreen>
  );
}
