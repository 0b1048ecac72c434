import { useIntl } from 'react-intl';
import { LDDateFormatter, MON_DATE_YEAR_FORMAT } from '@/config/format/LDDateFormatter';
import type { Order } from '@/data/transforms/createDefaultOrder';
import { paymentMethodDisplayName } from '@/domain/payments/paymentMethodDisplayName';
import { Amounts } from '@/domain/shipping/Amounts';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { ReceiptSection } from './ReceiptSection';
import { receiptMessages as messages } from './receipt.messages';

interface PaymentSectionProps {
  order: Order | undefined;
  /** Date of the order. */
  ordered: string | null | undefined;
}

export function PaymentSection({ order, ordered }: PaymentSectionProps) {
  const { formatMessage } = useIntl();
  return (
    <ReceiptSection title={formatMessage(messages.payment)}>
      <LDStack direction="column">
        <LDText textType="primaryBody1">{formatMessage(messages.orderNumber)}</LDText>
        <LDText selectable>{order?.orderId}</LDText>
      </LDStack>
      <LDSeparator />
      {ordered && (
        <InfoRow
          leftText={formatMessage(messages.purchaseDate)}
          rightText={LDDateFormatter.format(ordered, MON_DATE_YEAR_FORMAT)}
        />
      )}
      {ordered && <LDSeparator />}
      {order && <Amounts {...order.orderSummary} />}
      <LDSeparator />
      <InfoRow
        leftText={formatMessage(messages.purchaseMethod)}
        rightText={paymentMethodDisplayName(order?.buyerDetails.paymentMethod)}
      />
    </ReceiptSection>
  );
}
