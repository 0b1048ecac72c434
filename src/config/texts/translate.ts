import { createIntl, createIntlCache, type MessageDescriptor, type PrimitiveType } from 'react-intl';
import { FALLBACK_LANGUAGE_TAG, getCurrentLocale } from './language';

const createTexts = (locale: string) =>
  createIntl({ locale, defaultLocale: FALLBACK_LANGUAGE_TAG }, createIntlCache());

type Texts = ReturnType<typeof createTexts>;

let texts: Texts | undefined;

/** Made when the first text is asked for: the start has more urgent things to do. */
function getTexts() {
  const locale = getCurrentLocale();
  if (texts?.locale !== locale) texts = createTexts(locale);
  return texts;
}

/** A text for code outside components; inside, `useIntl` draws anew when the language changes. */
export const translate = (message: MessageDescriptor, values?: Record<string, PrimitiveType>): string =>
  getTexts().formatMessage(message, values);

type NumberOptions = Parameters<Texts['formatNumber']>[1];
type DateTimeOptions = Parameters<Texts['formatDate']>[1];

export const localizeNumber = (value: number, options?: NumberOptions) =>
  getTexts().formatNumber(value, options);

/** 12 gives "12%". */
export const localizePercentage = (value: number, options?: NumberOptions) =>
  getTexts().formatNumber(value / 100, { style: 'percent', ...options });

export const localizeCurrency = (value: number, options?: NumberOptions) =>
  getTexts().formatNumber(value, { style: 'currency', currency: 'USD', ...options });

export const localizeDateTime = (value: Date | number, options?: DateTimeOptions) =>
  getTexts().formatDate(value, options);

const sizeUnits = ['byte', 'kilobyte', 'megabyte', 'gigabyte', 'terabyte'] as const;

/** A number of bytes in the largest unit that leaves at least 1. */
export function localizeHumanSize(bytes: number, options?: NumberOptions) {
  const power = bytes < 1024 ? 0 : Math.min(Math.floor(Math.log2(bytes) / 10), sizeUnits.length - 1);
  return getTexts().formatNumber(bytes / 1024 ** power, {
    style: 'unit',
    unit: sizeUnits[power],
    unitDisplay: 'short',
    maximumFractionDigits: 1,
    ...options,
  });
}
