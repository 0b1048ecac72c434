import { unformatNumber } from '@/config/format/numbers';
import { LDStorageController } from '@/state/storage/LDStorageController';
import {
  CALC_LISTING_ID,
  CALC_USER_OVERRIDED_PRICE,
  CASH_DOWN,
  MONTHLY_INT_RATE,
  MONTHLY_LOAN_TERM,
} from '@/state/storage/storageKeys';
import type { LoanTerms } from './calculateMonthlyEstimate';

const stored = {
  listingId: LDStorageController<string>(CALC_LISTING_ID),
  price: LDStorageController<number>(CALC_USER_OVERRIDED_PRICE),
  downPayment: LDStorageController<string>(CASH_DOWN),
  loanTerm: LDStorageController<number>(MONTHLY_LOAN_TERM),
  intRate: LDStorageController<string>(MONTHLY_INT_RATE),
};

export const getDefaultLoan = (formattedPrice: string): LoanTerms => ({
  price: Number(unformatNumber(formattedPrice)),
  downPayment: 0,
  loanTerm: 60,
  intRate: '7',
});

/** What the buyer has chosen last. A price counts for its own car only, the rest for every car. */
export async function readLoan(listingId: string, formattedPrice: string): Promise<LoanTerms> {
  const usual = getDefaultLoan(formattedPrice);
  const pricedListing = await stored.listingId.getItem();
  const price = await stored.price.getItem();
  return {
    price: (pricedListing === listingId && price) || usual.price,
    downPayment: Number((await stored.downPayment.getItem()) ?? usual.downPayment),
    loanTerm: (await stored.loanTerm.getItem()) ?? usual.loanTerm,
    intRate: (await stored.intRate.getItem()) ?? usual.intRate,
  };
}

const ignoreFailure = () => undefined;

/** Keeps what was changed. The estimate on screen is right without it, so nobody hears of a failure. */
export function saveLoan(listingId: string, { price, downPayment, loanTerm, intRate }: Partial<LoanTerms>) {
  const writes = [
    price !== undefined && stored.listingId.setItem(listingId),
    price !== undefined && stored.price.setItem(price),
    downPayment !== undefined && stored.downPayment.setItem(String(downPayment)),
    loanTerm !== undefined && stored.loanTerm.setItem(loanTerm),
    intRate !== undefined && stored.intRate.setItem(intRate),
  ];
  Promise.all(writes).catch(ignoreFailure);
}
