import { I18nManager } from 'react-native';
import { bestLanguage } from '@/platform/device/locale';
import { FALLBACK_LANGUAGE_TAG, setI18nConfig } from './language';

const supportedLanguages = [FALLBACK_LANGUAGE_TAG];

/** Chooses the best of the app's languages for this person, and lays the app out in its direction. */
export function loadLocale(): string {
  const { languageTag, isRTL } = bestLanguage(supportedLanguages) ?? {
    languageTag: FALLBACK_LANGUAGE_TAG,
    isRTL: false,
  };
  I18nManager.forceRTL(isRTL);
  setI18nConfig(languageTag);
  return languageTag;
}
