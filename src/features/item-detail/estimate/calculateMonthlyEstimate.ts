import { formatMoney, MoneyTrimType } from '@/config/format/money';

export interface LoanTerms {
  /** Price of the car in dollars. */
  price: number;
  /** Part of the price that is paid at once, in dollars. */
  downPayment: number;
  /** Loan term in months. */
  loanTerm: number;
  /** Interest rate in percent a year, as typed. */
  intRate: string;
}

/** What a loan for the rest of the price costs a month, as text. */
export function calculateMonthlyEstimate({ price, downPayment, loanTerm, intRate }: LoanTerms): string {
  if (!price || price < downPayment) return '$0';
  const principal = price - downPayment;
  const rate = Number(intRate) / 100 / 12;
  const payment = rate === 0 ? principal / loanTerm : (rate * principal) / (1 - (1 + rate) ** -loanTerm);
  return formatMoney(Math.round(payment), MoneyTrimType.NoDoubleZeros);
}
