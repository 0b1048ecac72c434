import { createIntl, createIntlCache, type MessageDescriptor, type PrimitiveType } from 'react-intl';

export const FALLBACK_LANGUAGE_TAG = 'en';

const createTexts = (locale: string) =>
  createIntl({ locale, defaultLocale: FALLBACK_LANGUAGE_TAG }, createIntlCache());

let texts = createTexts(FALLBACK_LANGUAGE_TAG);

export function setI18nConfig(languageTag: string) {
  texts = createTexts(languageTag);
}

/** The language chosen last. */
export const getCurrentLocale = () => texts.locale;

/** A text for code outside components; inside, `useIntl` draws anew when the language changes. */
export const translate = (message: MessageDescriptor, values?: Record<string, PrimitiveType>): string =>
  texts.formatMessage(message, values);
