import { useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDText } from '@/kit/native/LDText';
import { logError } from '@/platform/debugLog';
import { clipboard } from '@/platform/other-apps/clipboard';
import { paymentDetailMessages as messages } from './paymentDetail.messages';

interface TransactionIdProps {
  uuid: string;
  events: { logCopyDialog: () => void; logCopy: () => void };
}

/** The number that our support asks for; a press offers to copy it. */
export function TransactionId({ uuid, events }: TransactionIdProps) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();

  function onTransactionIdPressed() {
    const options = [formatMessage(commonActions.copyToClipboard), formatMessage(commonActions.cancel)];
    events.logCopyDialog();
    show({ options, cancelButtonIndex: 1 }, (index) => {
      if (index !== 0) return;
      events.logCopy();
      clipboard.setText(uuid).catch((error) => logError(error, 'copying a transaction id'));
    });
  }

  return (
    <LDClickableOpacity onClick={onTransactionIdPressed} baseTestID="payment-detail-screen.transaction-id">
      <LDText textType="secondaryBody2" color="secondary">
        {formatMessage(messages.transactionId)}
      </LDText>
      <LDText>{uuid}</LDText>
    </LDClickableOpacity>
  );
}
