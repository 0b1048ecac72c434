import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import type { AuthScreen } from '@/analytics/auth/authNames';
import { identityMessages } from '@/domain/account/identity.messages';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { IllustratedPage } from '@/frame/IllustratedPage';
import { useAction } from '@/frame/useAction';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { OTP_INPUT_SIZE, OTPInput } from '@/kit/core/form/OTPInput';
import { LDButton } from '@/kit/native/LDButton';
import type { AccountChallenge, SentCode } from '@/navigation/routes/accountChallenge';
import { accountCodesMessages as messages } from './accountCodes.messages';
import { useConfirmChange } from './useConfirmChange';

interface CodeEntryProps {
  challenge: AccountChallenge;
  screen: AuthScreen;
  /** Text that says where the code goes. */
  text: string;
  /** The code that was sent already; without it one is sent at once. */
  firstCode?: SentCode;
  sendCode: () => Promise<SentCode>;
  /** Further help for people without a code. */
  children?: ReactNode;
}

/** Takes the code that confirms a change. */
export function CodeEntry({ challenge, screen, text, firstCode, sendCode, children }: CodeEntryProps) {
  const { formatMessage } = useIntl();
  const [sentCode, setSentCode] = useState(firstCode);
  const [code, setCode] = useState('');
  const { verify, isVerifying, error, forgetError } = useConfirmChange(challenge, screen, code);
  const { run: send, loading: isSending } = useAction(async () => setSentCode(await sendCode()));

  const begin = useEffectEvent(() => {
    if (!firstCode) send();
  });
  useEffect(() => begin(), []);

  return (
    <IllustratedPage
      screenName={screen}
      title={formatMessage(identityMessages.verifyYourAccount)}
      leftItem={getLDNavigationBackButton()}
      header={formatMessage(messages.codeHeader)}
      text={text}
      footer={
        <LDButton
          title={formatMessage(commonActions.verify)}
          disabled={code.length !== OTP_INPUT_SIZE || !sentCode || isSending}
          loading={isVerifying}
          onClick={() => sentCode && verify(sentCode)}
        />
      }
    >
      <OTPInput autoFocus onOTPChanged={setCode} />
      <ErrorText>{error}</ErrorText>
      <LDButton
        buttonType="flat"
        title={formatMessage(messages.resend)}
        disabled={isVerifying}
        loading={isSending}
        onClick={() => {
          forgetError();
          send();
        }}
      />
      {children}
    </IllustratedPage>
  );
}
