import { useIntl } from 'react-intl';
import { LDDateFormatter, MON_DATE_YEAR_FORMAT } from '@/config/format/LDDateFormatter';
import { paymentMethodDisplayName } from '@/domain/payments/paymentMethodDisplayName';
import { Amounts } from '@/domain/shipping/Amounts';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import type { Receipt } from './Receipt';
import { ReceiptSection } from './ReceiptSection';
import { receiptMessages as messages } from './receipt.messages';

export function PaymentSection({ order }: Pick<Receipt, 'order'>) {
  const { formatMessage } = useIntl();
  const { orderSubTotal, fees, orderTotal } = order?.buyerOrderDetails ?? {};
  const ordered = order?.createdTimeStamp;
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
      <Amounts offerPrice={orderSubTotal} adjustments={fees} totalAmount={orderTotal ?? null} />
      <LDSeparator />
      <InfoRow
        leftText={formatMessage(messages.purchaseMethod)}
        rightText={paymentMethodDisplayName(order?.paymentDetail?.paymentMethod)}
      />
    </ReceiptSection>
  );
}
