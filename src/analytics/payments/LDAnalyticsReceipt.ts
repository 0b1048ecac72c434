import { LD_PAYMENTS_UI_EVENT } from '../eventNames';
import { logEvent } from '../logEvent';
import { type Maybe, toEventParams } from '../toEventParams';
import type { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { type ReceiptElementName, ReceiptScreenName } from './checkoutNames';

type ReceiptEvent = {
  actionType: AnalyticsActionType;
  elementType: AnalyticsElementType;
  elementName: ReceiptElementName;
} & Maybe<{
  status: string;
  cancelReason: string;
  buyerId: string | number;
  sellerId: string | number;
  orderNumber: string | number;
}>;

export const LDAnalyticsReceipt = {
  logUIEvent: (event: ReceiptEvent): void =>
    logEvent(LD_PAYMENTS_UI_EVENT, {
      screen_name: ReceiptScreenName.B2CBuyerReceipt,
      ...toEventParams(event),
    }),
};
