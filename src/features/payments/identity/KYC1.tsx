import { useIntl } from 'react-intl';
import { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import { LDInput } from '@/kit/native/LDInput';
import { IdentityStepScreen } from './IdentityStepScreen';
import { identityMessages as messages } from './identity.messages';
import { useCollectKYC } from './useCollectKYC';
import { useIdentityEvents } from './useIdentityEvents';
import { useNameFields } from './useNameFields';

const SCREEN = PaymentsAccountScreenIdentifier.KYC1;

/** Asks sellers for their name. */
export function KYC1() {
  const { formatMessage } = useIntl();
  const { logSubmit } = useIdentityEvents(SCREEN);
  const { firstNameProps, lastNameProps, name, isComplete, check } = useNameFields();
  const { collectKYC, loading } = useCollectKYC();

  function submit() {
    logSubmit();
    check();
    if (isComplete) collectKYC(name, 'kyc1');
  }

  return (
    <IdentityStepScreen
      screenName={SCREEN}
      step={1}
      prompt={formatMessage(messages.namePrompt)}
      isComplete={isComplete}
      loading={loading}
      onSubmit={submit}
    >
      <LDInput {...firstNameProps} />
      <LDInput {...lastNameProps} returnKeyType="done" onSubmitEditing={submit} />
    </IdentityStepScreen>
  );
}
