import { hasDecimalComma } from '@/platform/device/locale';

type ShortNumberOptions = {
  numberOfDecimalPlaces?: number;
  /** Marks what was cut off: 12K+ */
  includePlus?: boolean;
  /** 12K in place of 12.0K */
  trimZeroDecimals?: boolean;
};

const units = [
  { size: 1_000_000_000, sign: 'B' },
  { size: 1_000_000, sign: 'M' },
  { size: 1000, sign: 'K' },
];

/** 12,345 as 12.3K: cut, not rounded, so that nothing looks more than it is. */
export function formatShortNumber(
  value: number,
  { numberOfDecimalPlaces = 1, includePlus = false, trimZeroDecimals = true }: ShortNumberOptions = {},
): string {
  const { size, sign } = units.find((unit) => Math.abs(value) >= unit.size) ?? { size: 1, sign: '' };
  const precision = 10 ** numberOfDecimalPlaces;
  const short = Math.trunc((value / size) * precision) / precision;
  const text = trimZeroDecimals || size === 1 ? String(short) : short.toFixed(numberOfDecimalPlaces);
  return `${text}${sign}${includePlus && short * size < value ? '+' : ''}`;
}

export const prettyNumberFormatter = (
  value: number,
  numberOfDecimalPlaces?: number,
  includePlus?: boolean,
  trimZeroDecimals?: boolean,
) => formatShortNumber(value, { numberOfDecimalPlaces, includePlus, trimZeroDecimals });

/** Puts the separators into a run of digits: 1234567 as 1,234,567 */
export const formatWithCommas = (digits: number | string) =>
  String(digits).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** A comma that stands for the point. In "$1,23" a digit of "$1,234" has just been deleted. */
const commaBeforeCents = /(?<=^[^$]*),(?=\d{1,2}$)/;

/** While somebody types, more digits follow the comma: where cents have a point, it is that of "1,234". */
const readComma = (text: string) =>
  text.endsWith(',') && hasDecimalComma() ? text.replace(/,$/, '.') : text.replace(commaBeforeCents, '.');

/** The plain number of a formatted text: digits and one point. */
export function unformatNumber(text: string): string {
  const [whole = '', ...decimals] = readComma(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}
