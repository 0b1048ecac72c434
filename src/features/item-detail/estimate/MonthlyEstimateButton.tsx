import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Link } from '@/kit/core/Link';
import { useMotorsNavigation } from '@/navigation/useMotorsNavigation';
import { useOnFocus } from '@/navigation/useOnFocus';
import { calculateMonthlyEstimate } from './calculateMonthlyEstimate';
import { estimateEntryMessage, estimateEntryWithoutLoanMessage } from './estimate.messages';
import { getDefaultLoan, readLoan } from './loanChoices';
import {
  MotorsCalculatorElementName,
  useEstPaymentCalculatorAnalytics,
} from './useEstPaymentCalculatorAnalytics';

interface MonthlyEstimateButtonProps {
  listingId: string;
  formattedPrice: string;
}

/** What a car would cost a month, with the loan that the buyer has chosen last; opens the calculator. */
export function MonthlyEstimateButton({ listingId, formattedPrice }: MonthlyEstimateButtonProps) {
  const { formatMessage } = useIntl();
  const { navigateToListingEstimateCalculator } = useMotorsNavigation();
  const analytics = useEstPaymentCalculatorAnalytics();
  const [loan, setLoan] = useState(() => getDefaultLoan(formattedPrice));
  useLogOnce(analytics.trackMontlyListingComponentImpression);
  // The calculator above this page may have changed the loan.
  useOnFocus(
    () => void readLoan(listingId, formattedPrice).then(setLoan, () => undefined),
    undefined,
    `${listingId} ${formattedPrice}`,
  );
  // Cash down is kept from car to car, and can be more than this one costs.
  const needsLoan = loan.price > loan.downPayment;
  return (
    <Link
      onClick={() => {
        analytics.trackNavigateCalculatorClick(MotorsCalculatorElementName.TopListingPaymentPriceBtn);
        navigateToListingEstimateCalculator({ listingId, formattedPrice });
      }}
    >
      {needsLoan
        ? formatMessage(estimateEntryMessage, { payment: calculateMonthlyEstimate(loan) })
        : formatMessage(estimateEntryWithoutLoanMessage)}
    </Link>
  );
}
