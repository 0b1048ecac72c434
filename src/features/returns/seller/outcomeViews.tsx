import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readInstant } from '@/config/format/readDate';
import type { ReturnView } from '@/navigation/routes/shipping';
import { ListingHeader } from '../ListingHeader';
import { BuyerRequestedReturnView } from './BuyerRequestedReturnView';
import { BuyersReason } from './BuyersReason';
import { OutcomeView } from './OutcomeView';
import {
  acceptedMessage,
  declinedClaimMessage,
  declinedMessage,
  expiredClaimMessage,
  expiredMessage,
  sellerReturnMessages as messages,
} from './sellerReturn.messages';

interface ViewProps {
  data: ReturnView;
}

const buyerOf = ({ returnData }: ReturnView) => ({ buyerName: returnData?.buyerName ?? '' });

/** Until when the buyer can ask the marketplace. Once they have, there is no deadline any more. */
function claimDeadlineOf({ returnData }: ReturnView) {
  const end = returnData?.buyerProtectionClaimExpirationTime;
  const isOver = Number(readInstant(end) ?? 0) <= Date.now();
  return {
    expirationDate: LDDateFormatter.formatToTimeMonthAndDay(end),
    stand: end ? (isOver ? 'over' : 'open') : 'asked',
  } as const;
}

export function AcceptedView({ data }: ViewProps) {
  const { formatMessage } = useIntl();
  return (
    <OutcomeView data={data} headline={formatMessage(acceptedMessage, buyerOf(data))}>
      <BuyerRequestedReturnView data={data} />
    </OutcomeView>
  );
}

export function DeclinedView({ data }: ViewProps) {
  const { formatMessage } = useIntl();
  return (
    <OutcomeView
      data={data}
      headline={formatMessage(declinedMessage, buyerOf(data))}
      text={formatMessage(declinedClaimMessage, claimDeadlineOf(data))}
    >
      <BuyerRequestedReturnView data={data} />
    </OutcomeView>
  );
}

export function ExpiredView({ data }: ViewProps) {
  const { formatMessage } = useIntl();
  return (
    <OutcomeView
      data={data}
      headline={formatMessage(expiredMessage, buyerOf(data))}
      text={formatMessage(expiredClaimMessage, claimDeadlineOf(data))}
    >
      <ItemAndReason data={data} />
    </OutcomeView>
  );
}

export function BuyerFailedToShipView({ data }: ViewProps) {
  const { formatMessage } = useIntl();
  return (
    <OutcomeView data={data} headline={formatMessage(messages.failedToShip)}>
      <ItemAndReason data={data} />
    </OutcomeView>
  );
}

const ItemAndReason = ({ data }: ViewProps) => (
  <>
    <ListingHeader itemTitle={data.returnData?.itemTitle} itemImageUrl={data.returnData?.itemImageUrl} />
    <BuyersReason data={data} />
  </>
);
