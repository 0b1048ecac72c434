import { toCents } from '@/config/format/money';

/** "$12.50"; "$0.00" for an amount that isn't known. */
export const priceString = (amount: number | null | undefined) =>
  `$${(toCents(Number(amount) || 0) / 100).toFixed(2)}`;
