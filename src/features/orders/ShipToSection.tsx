import { useIntl } from 'react-intl';
import type { Order } from '@/data/transforms/createDefaultOrder';
import { formatPlaceLine } from '@/domain/shipping/postalAddress';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { ReceiptSection } from './ReceiptSection';
import { receiptMessages as messages } from './receipt.messages';

export function ShipToSection({ order }: { order: Order | undefined }) {
  const { formatMessage } = useIntl();
  const address = order?.buyerDetails.address;
  const lines = address ? [address.street1, address.street2, formatPlaceLine(address)].filter(Boolean) : [];
  return (
    <ReceiptSection title={formatMessage(messages.shipTo)}>
      {address && (
        <LDStack direction="column">
          <LDText textType="secondaryBody1">{address.name}</LDText>
          <LDText textType="secondaryBody2">{lines.join('\n')}</LDText>
        </LDStack>
      )}
    </ReceiptSection>
  );
}
