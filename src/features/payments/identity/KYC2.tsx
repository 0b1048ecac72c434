import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import { dobMask } from '@/kit/core/form/masks';
import { doneBar } from '@/kit/native/doneBar';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDInput } from '@/kit/native/LDInput';
import { LDMaskedInput } from '@/kit/native/LDMaskedInput';
import { LDStack } from '@/kit/native/LDStack';
import { paymentsMessages } from '../payments.messages';
import { setTextEntryPrivateRef } from '../setTextEntryPrivateRef';
import { getLatestEligibleBirthday, readBirthday } from './birthday';
import { IdentityStepScreen } from './IdentityStepScreen';
import { identityMessages as messages } from './identity.messages';
import { useCollectKYC } from './useCollectKYC';
import { useIdentityEvents } from './useIdentityEvents';

const SCREEN = PaymentsAccountScreenIdentifier.KYC2;

/** Asks sellers for their date of birth and the end of their Social Security number. */
export function KYC2() {
  const { formatMessage } = useIntl();
  const { logSubmit } = useIdentityEvents(SCREEN);
  const { collectKYC, loading } = useCollectKYC();
  const [birthday, setBirthday] = useState('');
  const [lastFour, setLastFour] = useState('');
  const [errors, setErrors] = useState<{ birthday?: string; lastFour?: string }>({});

  function findBirthdayError(date: Date | undefined) {
    if (!birthday) return formatMessage(paymentsMessages.required);
    if (!date) return formatMessage(messages.birthdayInvalid);
    return date > getLatestEligibleBirthday() ? formatMessage(messages.tooYoung) : undefined;
  }

  function findLastFourError() {
    if (!lastFour) return formatMessage(paymentsMessages.required);
    return lastFour.length < 4 ? formatMessage(messages.lastFourShort) : undefined;
  }

  function submit() {
    logSubmit();
    const date = readBirthday(birthday);
    const found = { birthday: findBirthdayError(date), lastFour: findLastFourError() };
    setErrors(found);
    if (!date || found.birthday || found.lastFour) return;
    const dob = { month: date.getMonth() + 1, day: date.getDate(), year: date.getFullYear() };
    collectKYC({ dob, ssn_last_4: lastFour }, 'kyc2');
  }

  return (
    <IdentityStepScreen
      screenName={SCREEN}
      step={2}
      prompt={formatMessage(messages.birthdayPrompt)}
      isComplete={birthday.length === 8 && lastFour.length === 4}
      loading={loading}
      onSubmit={submit}
    >
      <LDStack direction="row" childSeparationStep={4} crossAxisDistribution="flex-start">
        <LDFlex grow={1} basis={0}>
          <LDMaskedInput
            ref={setTextEntryPrivateRef}
            mask={dobMask}
            title={formatMessage(messages.birthday)}
            hint={formatMessage(messages.birthdayHint)}
            text={birthday}
            textChangeHandler={(digits) => {
              setBirthday(digits);
              setErrors((current) => ({ ...current, birthday: undefined }));
            }}
            error={errors.birthday}
            keyboardType="number-pad"
            keyboardBar={doneBar}
            baseTestID="kyc-2-screen.birthday-input"
          />
        </LDFlex>
        <LDFlex grow={1} basis={0}>
          <LDInput
            ref={setTextEntryPrivateRef}
            title={formatMessage(messages.lastFour)}
            hint="####"
            text={lastFour}
            textChangeHandler={(text) => {
              if (!/^\d{0,4}$/.test(text)) return;
              setLastFour(text);
              setErrors((current) => ({ ...current, lastFour: undefined }));
            }}
            error={errors.lastFour}
            inputCharLimit={4}
            keyboardType="number-pad"
            returnKeyType="done"
            keyboardBar={doneBar}
            baseTestID="kyc-2-screen.last4-input"
          />
        </LDFlex>
      </LDStack>
    </IdentityStepScreen>
  );
}
