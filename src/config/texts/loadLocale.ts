import { FALLBACK_LANGUAGE_TAG, setI18nConfig } from './translate';

/** Chooses the app's language. */
export function loadLocale(): string {
  setI18nConfig(FALLBACK_LANGUAGE_TAG);
  return FALLBACK_LANGUAGE_TAG;
}
