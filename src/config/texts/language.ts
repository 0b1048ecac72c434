export const FALLBACK_LANGUAGE_TAG = 'en';

let locale = FALLBACK_LANGUAGE_TAG;

export function setI18nConfig(languageTag: string) {
  locale = languageTag;
}

/** The language chosen last. */
export const getCurrentLocale = () => locale;
