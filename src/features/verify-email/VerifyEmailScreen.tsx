import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedFormButton } from '@/kit/native/LDValidatedFormButton';
import { LDValidatedFormInput } from '@/kit/native/LDValidatedFormInput';
import { useFocusAfterOpening } from '@/kit/native/useFocusAfterOpening';
import { EmailValidator, RequiredValidator } from '@/kit/native/validation/validators';
import type { VerifyEmailParams } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useUpdateEmail } from './useUpdateEmail';
import { verifyEmailMessages as messages } from './verifyEmail.messages';

const screen = AccountScreenNames.EnterEmail;
const { SendConfirmation, Cancel } = AccountSettingsScreenElement;
const { trackEmailVerificationUIEventShow, trackUserVerifiedEmailElementClick } =
  LDAccountAnalyticsController;
const validators = { email: [EmailValidator, RequiredValidator] };

/** Has a link mailed that confirms the address of the account, or a new one. */
export function VerifyEmailScreen() {
  const { formatMessage } = useIntl();
  const params = useRouteParams<VerifyEmailParams>();
  const [email, setEmail] = useState(params.email ?? '');
  const [error, setError] = useState<string>();
  const input = useFocusAfterOpening();
  const { updateEmail, isSending } = useUpdateEmail(params);

  useLogOnce(() => {
    trackEmailVerificationUIEventShow(screen, SendConfirmation);
    trackEmailVerificationUIEventShow(screen, Cancel);
  });

  async function send() {
    setError(undefined);
    trackUserVerifiedEmailElementClick(screen, SendConfirmation);
    if (params.verified && email === (params.email ?? '')) setError(formatMessage(messages.emailUnchanged));
    else await updateEmail(email);
  }

  return (
    <LDScreen safeAreaMode="all" screenName={screen}>
      <LDNavigationBar
        title={formatMessage(params.verified ? messages.editEmailTitle : messages.title)}
        rightItems={[
          getLDNavigationCancelButton(screen, () => trackUserVerifiedEmailElementClick(screen, Cancel)),
        ]}
        baseTestID="verify-email-screen"
      />
      <LDValidatedForm validators={validators}>
        <LDScrollView onlyScrollsWhenNeeded>
          <LDMargin direction="column" marginStep={4}>
            <LDStack direction="column" childSeparationStep={6}>
              <LDText textAlign="center">{formatMessage(messages.subheader)}</LDText>
              <LDValidatedFormInput
                ref={input}
                role="email"
                title={formatMessage(messages.emailAddress)}
                text={email}
                textChangeHandler={(text) => {
                  setError(undefined);
                  setEmail(text);
                }}
                error={error}
                keyboardType="email-address"
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete="email"
                returnKeyType="done"
                onSubmitEditing={send}
                baseTestID="verify-email-screen"
              />
              <LDValidatedFormButton
                title={formatMessage(messages.send)}
                buttonType={email ? 'primary' : 'disabled'}
                disabled={Boolean(error)}
                loading={isSending}
                onClick={send}
                baseTestID="verify-email-screen.send"
              />
            </LDStack>
          </LDMargin>
        </LDScrollView>
      </LDValidatedForm>
    </LDScreen>
  );
}
