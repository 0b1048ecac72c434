import { formatMoneyWithRaw, MoneyTrimType } from '@/config/format/money';

export interface Range {
  min?: string;
  max?: string;
}

export const moneyInputFormatter = (text: string) =>
  formatMoneyWithRaw(text, MoneyTrimType.NoTrim)?.moneyText;

const formatNumber = (text: string) => {
  const value = Number(text);
  // Adding 0 turns negative zero into zero.
  return text === '' || Number.isNaN(value) ? '' : String(value + 0);
};

/** Formats both ends of a range for their inputs; what can't be read as a number becomes empty. */
export function formatRange(type: 'money' | undefined, { min = '', max = '' }: Range): Required<Range> {
  const format = type === 'money' ? (text: string) => moneyInputFormatter(text) ?? '' : formatNumber;
  return { min: format(min), max: format(max) };
}

const amountOf = (type: 'money' | undefined, text = '') =>
  type === 'money' ? formatMoneyWithRaw(text)?.rawMoney : formatNumber(text);

/** Compares ranges by their amounts: "$10." on the way to "$10.50" is the same as "10". */
export const isSameRange = (type: 'money' | undefined, a: Range, b: Range) =>
  amountOf(type, a.min) === amountOf(type, b.min) && amountOf(type, a.max) === amountOf(type, b.max);
