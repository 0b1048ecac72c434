import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useScreen } from '@/kit/core/screen/ScreenContext';

const MOTORS_UI_EVENT = 'motors_ui_event';

export const MotorsCalculatorElementName = {
  TopListingPaymentPriceBtn: 'topListingPaymentPriceBtn',
  MonthlyEstimateCardBtn: 'monthlyEstimateCardBtn',
  MonthlyEstimateCardComponent: 'monthlyEstimateCardComponent',
  VehiclePriceInput: 'vehiclePriceInput',
  CashDownInput: 'cashDownInput',
  InterestRateInput: 'interestRateInput',
  LoanTermInput: 'loanTermInput',
} as const;
type ElementName = (typeof MotorsCalculatorElementName)[keyof typeof MotorsCalculatorElementName];

export const MotorsElementName = { WarrantyCtaBtn: 'VehicleWarrantyCta' } as const;

const CALCULATOR_SCREEN = 'monthlyPaymentCalculatorScreen';

export function useEstPaymentCalculatorAnalytics() {
  const { name } = useScreen();
  const log = (elementName: string) =>
    logEvent(MOTORS_UI_EVENT, {
      action_type: AnalyticsActionType.Click,
      element_name: elementName,
      element_type: AnalyticsElementType.Button,
      screen_name: name,
    });
  return {
    trackNavigateCalculatorClick: (elementName: ElementName) => log(elementName),
    trackMontlyListingComponentImpression: () =>
      log(MotorsCalculatorElementName.MonthlyEstimateCardComponent),
    trackMontlyCalculatorScreenImpression: () => log(CALCULATOR_SCREEN),
    trackCalculatorInputsClick: (elementName: ElementName) => log(elementName),
  };
}
