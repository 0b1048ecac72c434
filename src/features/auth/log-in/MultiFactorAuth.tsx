import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenContext, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { identityMessages } from '@/domain/account/identity.messages';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import type { MultifactorLoginMutation } from '@/graphql/generated/passwords';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { Text } from '@/kit/core/Text';
import { LDTwoFactorLock } from '@/kit/native/icons/LDTwoFactorLock';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSpacer } from '@/kit/native/LDSpacer';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedFormButton } from '@/kit/native/LDValidatedFormButton';
import { LDValidatedFormInput } from '@/kit/native/LDValidatedFormInput';
import { useFocusAfterOpening } from '@/kit/native/useFocusAfterOpening';
import {
  MinLengthValidator,
  OnlyNumbersValidator,
  RequiredValidator,
} from '@/kit/native/validation/validators';
import type { AuthFlowParams } from '../originPayload';
import { multiFactorMessages as messages } from './multiFactor.messages';
import { useMultiFactorLogin } from './useMultiFactorLogin';

export interface SentCode {
  mfaReferenceId: string;
  mfaType: string;
  /** Text that says where the code went. */
  description: string | null;
}

export interface MultiFactorAuthParams extends SentCode, AuthFlowParams {
  sendCode: () => Promise<SentCode>;
  logIn: (code: {
    code: string;
    referenceId: string;
    type: string;
  }) => Promise<MultifactorLoginMutation['multifactorLogin']>;
}

const CODE = 'phoneCode';
const validators = { [CODE]: [OnlyNumbersValidator, RequiredValidator, MinLengthValidator(5)] };

export function MultiFactorAuth({ sendCode, logIn, ...firstCode }: MultiFactorAuthParams) {
  const { formatMessage } = useIntl();
  const [sentCode, setSentCode] = useState<SentCode>(firstCode);
  const [code, setCode] = useState('');
  const [mistake, setMistake] = useState<string | null>(null);
  const { refusal, refuse, forgetRefusal } = useRefusal(code);
  const error = mistake ?? refusal;
  const input = useFocusAfterOpening();
  const { verify, isVerifying } = useMultiFactorLogin(logIn, refuse);
  const { run: resend, loading: isSending } = useAction(async () => {
    forgetRefusal();
    setSentCode(await sendCode());
  });

  function resendCode() {
    LdAnalyticsAuthShared.trackPhoneVerificationUiEventClick(
      AuthScreen.PhoneNumberInput,
      AuthScreenElement.SendCode,
      AuthScreenContext.Registration,
    );
    return resend();
  }

  return (
    <LDScreen safeAreaMode="all" screenName="MultiFactorAuthScreen">
      <LDNavigationBar
        title={formatMessage(identityMessages.verifyYourAccount)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID="multi-factor-auth-screen"
      />
      <LDValidatedForm validators={validators}>
        <LDScrollView keyboardAvoidanceEnabled onlyScrollsWhenNeeded>
          <LDMargin direction="column" marginStep={4} crossAxisDistribution="center">
            <LDSpacer direction="column" sizeStep={6} />
            <LDSVG localSVG={LDTwoFactorLock} tint="primary" />
            <LDSpacer direction="column" sizeStep={6} />
            <Text component="h2" variant="h5" align="center">
              {formatMessage(messages.header)}
            </Text>
            <LDSpacer direction="column" sizeStep={2} />
            <LDMargin marginLeftStep={4} marginRightStep={4}>
              <LDText textAlign="center">{sentCode.description}</LDText>
            </LDMargin>
            <LDSpacer direction="column" sizeStep={8} />
            <LDValidatedFormInput
              ref={input}
              role={CODE}
              title={formatMessage(messages.code)}
              keyboardType="number-pad"
              autoComplete="one-time-code"
              returnKeyType="done"
              text={code}
              error={error}
              textChangeHandler={setCode}
              validateOnChange
              validatedOnChangeAction={setMistake}
              onSubmitEditing={() => verify(code, sentCode)}
            />
            <LDSpacer direction="column" sizeStep={4} />
            <LDButton
              title={formatMessage(messages.resend)}
              buttonType="flat"
              loading={isSending}
              onClick={resendCode}
            />
          </LDMargin>
        </LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDValidatedFormButton
            title={formatMessage(messages.verify)}
            buttonType={code ? 'primary' : 'disabled'}
            disabled={isSending || Boolean(error)}
            loading={isVerifying}
            onClick={() => verify(code, sentCode)}
          />
        </LDMargin>
      </LDValidatedForm>
    </LDScreen>
  );
}
