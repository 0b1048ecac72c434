import { getLocales, type Locale } from 'expo-localization';
import { AppState } from 'react-native';

export interface Language {
  languageTag: string;
  isRTL: boolean;
}

const speaks = (locale: Locale, tag: string) =>
  locale.languageTag === tag || locale.languageCode === tag.split('-')[0];

/** The person's languages, most wanted first, as "en-US". */
export const deviceLanguages = (): string[] => getLocales().map((locale) => locale.languageTag);

/** Whether the person writes cents after a comma. Their phone may have no key for a point then. */
export const hasDecimalComma = (): boolean => getLocales()[0]?.decimalSeparator === ',';

/** The available language that the person wants most, or undefined. */
export const bestLanguage = (available: readonly string[]): Language | undefined => {
  for (const locale of getLocales()) {
    const languageTag = available.find((tag) => speaks(locale, tag));
    if (languageTag) return { languageTag, isRTL: locale.textDirection === 'rtl' };
  }
  return undefined;
};

/** Calls back when the person has changed the phone's languages, which takes them out of the app. */
export const onLanguageChange = (listener: () => void): (() => void) => {
  let known = deviceLanguages().join();
  const subscription = AppState.addEventListener('change', () => {
    const now = deviceLanguages().join();
    if (now === known) return;
    known = now;
    listener();
  });
  return () => subscription.remove();
};
