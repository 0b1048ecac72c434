import { ReceiptElementName } from '@/analytics/payments/checkoutNames';
import { LDAnalyticsReceipt } from '@/analytics/payments/LDAnalyticsReceipt';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { Receipt } from './Receipt';

const { Button, Cell, LDClickable, Link, ListItem } = AnalyticsElementType;

/** Analytics of what is shown and pressed on the page of an order. */
export function getReceiptAnalytics({ order }: Receipt) {
  const logUIEvent = (
    actionType: AnalyticsActionType,
    elementType: AnalyticsElementType,
    elementName: ReceiptElementName,
  ) =>
    LDAnalyticsReceipt.logUIEvent({
      actionType,
      elementType,
      elementName,
      status: order?.orderState ?? '',
      cancelReason: '',
      buyerId: order?.buyerDetails?.userId,
      sellerId: order?.sellerId ?? '',
      orderNumber: order?.orderId,
    });
  const show = (elementType: AnalyticsElementType, elementName: ReceiptElementName) =>
    logUIEvent(AnalyticsActionType.Show, elementType, elementName);

  return {
    logClick: (elementName: ReceiptElementName, elementType: AnalyticsElementType = LDClickable) =>
      logUIEvent(AnalyticsActionType.Click, elementType, elementName),
    logUIElementShowEvents() {
      show(Cell, ReceiptElementName.ItemDetail);
      if (order?.fulfillment?.trackingDetails?.trackingUrl) show(Button, ReceiptElementName.TrackPackage);
      show(ListItem, ReceiptElementName.OrderNumber);
      show(LDClickable, ReceiptElementName.UserProfile);
      show(Cell, ReceiptElementName.ContactSeller);
      show(Link, ReceiptElementName.TermsOfService);
      show(Link, ReceiptElementName.Help);
    },
  };
}

export type ReceiptAnalytics = ReturnType<typeof getReceiptAnalytics>;
