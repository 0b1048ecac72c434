import { useEffect, useEffectEvent, useState } from 'react';
import { calculateMonthlyEstimate } from './calculateMonthlyEstimate';
import { getDefaultLoan, readLoan } from './loanChoices';

/** The loan for a car, beginning with what the buyer has chosen before, and what it costs a month. */
export function useMonthlyEstimate(formattedPrice: string, listingId: string) {
  const [monthEstConf, setMonthEstConfig] = useState(() => getDefaultLoan(formattedPrice));
  const restore = useEffectEvent(() => {
    readLoan(listingId, formattedPrice).then(setMonthEstConfig, () => undefined);
  });
  useEffect(() => restore(), []);
  return {
    monthEstConf,
    setMonthEstConfig,
    monthlyPaymentEstimate: calculateMonthlyEstimate(monthEstConf),
  };
}
