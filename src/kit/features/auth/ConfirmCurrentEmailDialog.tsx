import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { useOpeningKey } from '@/kit/core/dialog/useOpeningKey';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { useToggle } from '@/kit/core/hooks/useToggle';
import { HappyGroupHero } from '@/kit/core/icons/HappyGroupHero';
import { OpenLetterWithBackgroundHero } from '@/kit/core/icons/OpenLetterWithBackgroundHero';
import { ClosableDialogPage } from './ClosableDialogPage';
import { ConfirmCurrentEmailFlowPage } from './ConfirmCurrentEmailFlowPage';
import {
  confirmCurrentEmailBodies as bodies,
  confirmCurrentEmailMessages as messages,
} from './confirmCurrentEmail.messages';
import { useInlineChallengeErrorDialog } from './inline-challenge/useInlineChallengeErrorDialog';

const PICTURE = { width: 120, height: 120 };

enum ConfirmCurrentEmailStep {
  SEND_EMAIL,
  CONFIRM_AND_CLOSE,
}

export interface ConfirmCurrentEmailDialogProps {
  /** Sends the e-mail. What it rejects with is shown. */
  buttonAction: () => Promise<unknown>;
  emailAddress: string;
  open: boolean;
  /** The e-mail was sent, or the confirmation was given up. */
  onClose: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Sends people a link that confirms their e-mail address. */
export const ConfirmCurrentEmailDialog = (props: ConfirmCurrentEmailDialogProps) => (
  <Confirmation key={useOpeningKey(props.open)} {...props} />
);

function Confirmation({
  buttonAction,
  emailAddress,
  open,
  onClose,
  testId,
  ref,
}: ConfirmCurrentEmailDialogProps) {
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const [step, setStep] = useState(ConfirmCurrentEmailStep.SEND_EMAIL);
  const [isShown, setIsShown] = useToggle(open);
  const { errorUI, setErrorProps, handleChallengeAborted } = useInlineChallengeErrorDialog(
    setIsShown,
    onClose,
  );
  const isSent = step === ConfirmCurrentEmailStep.CONFIRM_AND_CLOSE;
  const onCloseInternal = isSent ? onClose : handleChallengeAborted;

  async function buttonActionInternal() {
    try {
      await buttonAction();
      setStep(ConfirmCurrentEmailStep.CONFIRM_AND_CLOSE);
    } catch (error) {
      setErrorProps({ message: error instanceof Error ? error.message : undefined });
    }
  }

  const page = isSent
    ? {
        icon: <OpenLetterWithBackgroundHero cx={PICTURE} />,
        titleText: formatMessage(messages.confirmAndCloseTitle),
        bodyText: formatMessage(bodies.sent, { emailAddress }),
        secondaryButtonText: formatMessage(messages.resendEmailButton),
        secondaryButtonAction: buttonActionInternal,
      }
    : {
        icon: <HappyGroupHero cx={PICTURE} />,
        titleText: formatMessage(messages.sendEmailTitle),
        bodyText: formatMessage(bodies.send, { emailAddress }),
        primaryButtonText: formatMessage(messages.sendEmailButton),
        primaryButtonAction: buttonActionInternal,
        ariaButtonLabel: formatMessage(messages.sendEmailButtonAriaLabel),
      };

  return (
    <Dialog
      fullScreen={isMobile}
      open={open}
      onClose={onCloseInternal}
      aria-label={page.titleText}
      cx={!isShown && { opacity: 0 }}
      testId={testId}
    >
      <ClosableDialogPage
        fills
        closeLabel={formatMessage(messages.confirmAndCloseButtonAriaLabel)}
        onClose={onCloseInternal}
      >
        <ConfirmCurrentEmailFlowPage {...page} ref={ref} expandVertically={isMobile} testId={testId} />
      </ClosableDialogPage>
      {errorUI}
    </Dialog>
  );
}
