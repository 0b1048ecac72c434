import { type PropsWithChildren, useEffect } from 'react';
import { IntlProvider } from 'react-intl';
import { loadLocale } from '@/config/texts/loadLocale';
import { onLanguageChange } from '@/platform/device/locale';
import { useDeviceLocale } from '@/state/device';

/** Texts in the language of the device, also after a change while the app runs. */
export function TranslationProvider({ children }: PropsWithChildren) {
  const [locale, setLocale] = useDeviceLocale();
  useEffect(() => onLanguageChange(() => setLocale(loadLocale())), [setLocale]);
  return <IntlProvider locale={locale}>{children}</IntlProvider>;
}
