interface Plan {
  promoType: string | null;
  subscriptionTerm: string | null;
}

/** Promotes five listings at a time; it is sold elsewhere. */
const SUBSCRIPTION_OF_FIVE = 'subscription_vantaro_5';

export const isForSale = ({ promoType }: Plan) => promoType !== SUBSCRIPTION_OF_FIVE;

/** The monthly and the yearly plan; either can be missing. */
export function getMonthlyAndYearlyProducts<P extends Plan>(plans: readonly P[] | null | undefined) {
  const find = (term: string) =>
    plans?.find((plan) => isForSale(plan) && plan.subscriptionTerm?.toLowerCase() === term);
  return { monthly: find('monthly'), yearly: find('yearly') };
}
