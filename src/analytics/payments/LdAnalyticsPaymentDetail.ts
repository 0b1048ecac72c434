import { LD_PAYMENTS_UI_EVENT } from '../eventNames';
import { logEvent } from '../logEvent';
import { type Maybe, toEventParams } from '../toEventParams';
import type { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import type { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from './paymentsNames';

type PaymentDetailEvent = Maybe<{
  screenName: PaymentsAccountScreenIdentifier;
  actionType: AnalyticsActionType;
  elementType: AnalyticsElementType;
  elementName: PaymentsScreenElement;
  status: string;
  buyerId: string | number;
  sellerId: string | number;
  originScreenName: string;
  paymentId: string;
}>;

/** What sellers see and press about the money for a sale. */
export const LdAnalyticsPaymentDetail = {
  logUIEvent: (event: PaymentDetailEvent): void => logEvent(LD_PAYMENTS_UI_EVENT, toEventParams(event)),
};
