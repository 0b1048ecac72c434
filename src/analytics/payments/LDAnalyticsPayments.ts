import { LD_KYC_UI_EVENT, LD_PAYMENTS_UI_EVENT } from '../eventNames';
import { logEvent } from '../logEvent';
import { type AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import {
  type PaymentAccountSubElement,
  PaymentsAccountScreenIdentifier,
  type PaymentsScreenElement,
} from './paymentsNames';

const logButton =
  (eventName: string) =>
  (
    actionType: AnalyticsActionType,
    elementName: PaymentsScreenElement,
    screenName: PaymentsAccountScreenIdentifier,
  ): void =>
    logEvent(eventName, {
      ...buildUIEventParams(screenName, elementName, AnalyticsElementType.Button, actionType),
      origin_screen_name: '',
    });

export const LDAnalyticsPayments = {
  logPaymentsAccountUIEvent: (
    actionType: AnalyticsActionType,
    elementName: PaymentsScreenElement,
    elementType: AnalyticsElementType,
    tabName?: PaymentsAccountScreenIdentifier,
    subElementName?: PaymentAccountSubElement,
  ): void =>
    logEvent(LD_PAYMENTS_UI_EVENT, {
      ...buildUIEventParams(
        PaymentsAccountScreenIdentifier.PaymentsAccount,
        elementName,
        elementType,
        actionType,
      ),
      origin_screen_name: '',
      tab_name: tabName,
      sub_element_name: subElementName,
    }),

  logPaymentsButtonEvent: logButton(LD_PAYMENTS_UI_EVENT),
  /** For the forms that ask who the person is. */
  logKYCButtonEvent: logButton(LD_KYC_UI_EVENT),
};
