import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDSelfResolutionMoneyBag } from '@/kit/native/icons/LDSelfResolutionMoneyBag';
import { LDSelfResolutionShippingBox } from '@/kit/native/icons/LDSelfResolutionShippingBox';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import type { ReturnView } from '@/navigation/routes/shipping';
import { dismiss } from '../dismiss';
import { IconRow } from '../IconRow';
import { PageBody } from '../PageBody';
import { priceString } from '../priceString';
import { BuyerListingHeader } from './BuyerListingHeader';
import { inspectMessages as messages, sendBackMessage } from './inspect.messages';

/** Refund that the seller agreed to: the buyer returns the item. Without a day for that, it is on its way. */
export function RefundAcceptedView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { buyerDebitAmount, sellerAcceptReturnExpirationTime: sentBackUntil } = data.returnData ?? {};
  const shipDate = LDDateFormatter.formatToMonthAndDay(sentBackUntil);
  return (
    <PageBody footer={<LDButton title={formatMessage(commonActions.gotIt)} onClick={dismiss} />}>
      <BuyerListingHeader data={data} />
      <LDText textType="headline3">{formatMessage(messages.acceptedStatus)}</LDText>
      <InfoRow
        bold
        leftText={formatMessage(messages.refundTotal)}
        rightText={priceString(buyerDebitAmount)}
      />
      {sentBackUntil && (
        <IconRow icon={LDSelfResolutionShippingBox} title={formatMessage(sendBackMessage, { shipDate })} />
      )}
      <IconRow icon={LDSelfResolutionMoneyBag} title={formatMessage(messages.acceptedMoney)} />
    </PageBody>
  );
}
