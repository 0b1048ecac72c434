import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDStripeTrustCard } from '../LDStripeTrustCard';
import { IdentityPrompt } from './IdentityPrompt';
import { identityMessages as messages } from './identity.messages';
import { KYCTerms } from './KYCTerms';

interface IdentityStepScreenProps {
  screenName: PaymentsAccountScreenIdentifier;
  /** Number of the step, from 1. */
  step: number;
  prompt: string;
  /** All fields hold something: until then the button looks as if it were off, and still says what is missing. */
  isComplete: boolean;
  loading: boolean;
  onSubmit: () => void;
  /** Fields of the form. */
  children: ReactNode;
}

/** One of the short forms that ask a seller who they are. */
export function IdentityStepScreen({
  screenName,
  step,
  prompt,
  isComplete,
  loading,
  onSubmit,
  children,
}: IdentityStepScreenProps) {
  const { formatMessage } = useIntl();
  const submitText = formatMessage(commonActions.submit);
  return (
    <LDScreen screenName={screenName} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        rightItems={[getLDNavigationCancelButton(screenName)]}
        baseTestID={`kyc-screen.${step}`}
      />
      <LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={4}>
            <IdentityPrompt
              text={prompt}
              screenName={screenName}
              baseTestID={`kyc-${step}-screen.learn-more-button`}
            />
            {children}
            <LDStripeTrustCard />
            <KYCTerms buttonName={submitText} screenName={screenName} />
            <LDButton
              title={submitText}
              buttonType={isComplete ? 'primary' : 'disabled'}
              loading={loading}
              onClick={onSubmit}
              baseTestID={`kyc-${step}-screen.next-button`}
            />
          </LDStack>
        </LDMargin>
      </LDScrollView>
    </LDScreen>
  );
}
