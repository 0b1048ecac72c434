import { formatWithCommas, unformatNumber } from './numbers';

/** What happens to the cents. */
export enum MoneyTrimType {
  /** As typed, a bare point at the end included, so that cents can be typed, but nothing after them. */
  NoTrim = 'NO_TRIM',
  /** $5 and $5.50 */
  NoDoubleZeros = 'NO_DOUBLE_ZEROS',
  /** $5.00 */
  TwoDecimals = 'TWO_DECIMALS',
  /** Cents are cut off, not rounded. */
  NoDecimals = 'NO_DECIMALS',
  /** As `NoDecimals`, but $12K from ten thousand on. */
  NoDecimalsAndShorten = 'NO_DECIMALS_AND_SHORTEN',
}

type Amount = number | string | null | undefined;

const withCommas = (decimal: string) => {
  const [whole = '', cents] = decimal.split('.');
  return formatWithCommas(whole) + (cents === undefined ? '' : `.${cents}`);
};

const cut = (amount: number, unit = 1) => formatWithCommas(Math.trunc(amount / unit));

const shorten = (amount: number) => {
  if (amount < 10_000) return cut(amount);
  return amount < 10_000_000 ? `${cut(amount, 1000)}K` : `${cut(amount, 1_000_000)}M`;
};

const trims: Record<MoneyTrimType, (decimal: string) => string> = {
  [MoneyTrimType.NoTrim]: withCommas,
  [MoneyTrimType.TwoDecimals]: (decimal) => withCommas(Number(decimal).toFixed(2)),
  [MoneyTrimType.NoDoubleZeros]: (decimal) => withCommas(Number(decimal).toFixed(2)).replace('.00', ''),
  [MoneyTrimType.NoDecimals]: (decimal) => cut(Number(decimal)),
  [MoneyTrimType.NoDecimalsAndShorten]: (decimal) => shorten(Number(decimal)),
};

/** The text and the number of an amount; nothing when the value holds none. */
export function formatMoneyWithRaw(amount: Amount, trim = MoneyTrimType.NoDoubleZeros) {
  // Cents may be typed without a zero before them.
  const text = String(amount ?? '').replace(/^[.,]$/, '0.');
  if (!/\d/.test(text)) return undefined;
  // "007" and ".5" as people write them.
  const amountText = unformatNumber(text)
    .replace(/^0*(?=\d)/, '')
    .replace(/^\./, '0.');
  const decimal = trim === MoneyTrimType.NoTrim ? amountText.replace(/(\.\d\d)\d+/, '$1') : amountText;
  const sign = /^\D*-/.test(text) ? '-' : '';
  return { moneyText: `${sign}$${trims[trim](decimal)}`, rawMoney: Number(sign + decimal) };
}

/** An amount in US dollars; the empty text for none. */
export const formatMoney = (amount: Amount, trim?: MoneyTrimType) =>
  formatMoneyWithRaw(amount, trim)?.moneyText ?? '';

/** Cents are rounded, as 19.99 times 100 is a little less than 1999 in binary numbers. */
export const toCents = (dollars: number) => Math.round(dollars * 100);
