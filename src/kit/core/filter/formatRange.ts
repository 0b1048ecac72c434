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

/** Both ends as the texts of their inputs; what can't be read as a number becomes empty. */
export function formatRange(type: 'money' | undefined, { min = '', max = '' }: Range): Required<Range> {
  const format = type === 'money' ? (text: string) => moneyInputFormatter(text) ?? '' : formatNumber;
  return { min: format(min), max: format(max) };
}
