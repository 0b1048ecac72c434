import { LDNavigation } from './LDNavigation';
import { MotorsRoute } from './routes/itemDetail';
import type { ParamsOf } from './routes/route';

type CalculatorParams = ParamsOf<typeof MotorsRoute.EstimatePaymentCalculator>;

const navigation = {
  /** Tells what a car would cost a month. */
  navigateToListingEstimateCalculator: (params: CalculatorParams) =>
    LDNavigation.navigateToRoute(MotorsRoute.EstimatePaymentCalculator, params),
};

export const useMotorsNavigation = () => navigation;
