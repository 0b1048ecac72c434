import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import type { TypedAddress } from '@/domain/shipping/postalAddress';
import { ShippingAddressForm } from '@/domain/shipping/ShippingAddressForm';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { socialSecurityMask } from '@/kit/core/form/masks';
import { doneBar } from '@/kit/native/doneBar';
import { LDInput } from '@/kit/native/LDInput';
import { LDMaskedInput } from '@/kit/native/LDMaskedInput';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSpacer } from '@/kit/native/LDSpacer';
import { LDStack } from '@/kit/native/LDStack';
import { LDStripeTrustCard } from '../LDStripeTrustCard';
import { setTextEntryPrivateRef } from '../setTextEntryPrivateRef';
import { IdentityPrompt } from './IdentityPrompt';
import { identityMessages as messages } from './identity.messages';
import { KYCTerms } from './KYCTerms';
import { useCollectKYC } from './useCollectKYC';
import { useIdentityEvents } from './useIdentityEvents';
import { useNameFields } from './useNameFields';

const SCREEN = PaymentsAccountScreenIdentifier.KYC3;
const SSN_DIGITS = 9;

/** Asks sellers for all that identifies them, where less wasn't enough. */
export function KYC3() {
  const { formatMessage } = useIntl();
  const { logSubmit } = useIdentityEvents(SCREEN);
  const { firstNameProps, lastNameProps, name, isComplete, check } = useNameFields();
  const { collectKYC, loading } = useCollectKYC();
  const [number, setNumber] = useState('');
  const [isNumberChecked, setIsNumberChecked] = useState(false);
  const isNumberComplete = number.length === SSN_DIGITS;
  const submitText = formatMessage(commonActions.submit);

  function submit({ street1, street2 = '', city, state, zip }: TypedAddress) {
    if (!isComplete || !isNumberComplete) return;
    const address = { line1: street1, line2: street2, city, state, postal_code: zip };
    collectKYC({ ...name, id_number: socialSecurityMask(number), address }, 'kyc3');
  }

  return (
    <LDScreen screenName={SCREEN}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[getLDNavigationCancelButton(SCREEN)]}
        baseTestID="kyc-screen.3"
      />
      <ShippingAddressForm
        includeName={false}
        buttonTitle={submitText}
        buttonType={isComplete && isNumberComplete ? 'primary' : 'disabled'}
        loading={loading}
        onCheck={() => {
          logSubmit();
          check();
          setIsNumberChecked(true);
        }}
        onButtonTap={submit}
        topChildren={
          <LDStack direction="column" childSeparationStep={4}>
            <IdentityPrompt
              text={formatMessage(messages.numberPrompt)}
              screenName={SCREEN}
              baseTestID="kyc-3-screen.learn-more-button"
            />
            <LDInput {...firstNameProps} />
            <LDInput {...lastNameProps} returnKeyType="next" />
          </LDStack>
        }
      >
        <LDSpacer direction="column" sizeStep={4} />
        <LDStack direction="column" childSeparationStep={4}>
          <LDMaskedInput
            ref={setTextEntryPrivateRef}
            mask={socialSecurityMask}
            title={formatMessage(messages.socialSecurityNumber)}
            hint="### - ## - ####"
            text={number}
            textChangeHandler={setNumber}
            error={isNumberChecked && !isNumberComplete ? formatMessage(messages.numberShort) : undefined}
            keyboardType="number-pad"
            returnKeyType="done"
            keyboardBar={doneBar}
            baseTestID="kyc-3-screen.ssn-input"
          />
          <LDStripeTrustCard />
          <KYCTerms buttonName={submitText} screenName={SCREEN} />
        </LDStack>
      </ShippingAddressForm>
    </LDScreen>
  );
}
