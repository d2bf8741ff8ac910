import type { ReactNode } from 'react';
import { IntlProvider } from '@/i18n/intl';
import {
  DEFAULT_LANGUAGE,
  getCurrentLocale,
  getLangPackage,
  type LanguageCode,
  type LanguagePackage,
} from '@/i18n/language';
import { Provider } from '@/kit/provider/provider';
import type { Variables } from '@/kit/style-sheet';
import { type PluginRecord, plugin } from './wendle';

export interface LocaleProps extends LanguagePackage {
  theme: Variables;
  defaultLocale: LanguageCode;
}

/** Provides language, currency and theme to the app. */
export function LocaleCombineProvider({
  theme,
  pelsa,
  locale,
  messages,
  currency,
  children,
}: LocaleProps & { children?: ReactNode }) {
  return (
    <Provider theme={theme} locale={pelsa}>
      <IntlProvider locale={locale} messages={messages} currency={currency}>
        {children}
      </IntlProvider>
    </Provider>
  );
}

interface I18nOptions {
  language?: LanguageCode;
  theme: Variables;
  defaultLocale?: LanguageCode;
}

/** Loads the current language, or the default language if that fails. */
export async function i18nPlugin({
  language,
  theme,
  defaultLocale = DEFAULT_LANGUAGE,
}: I18nOptions): Promise<PluginRecord> {
  const languagePackage = await getLangPackage(language ?? (await getCurrentLocale())).catch(error => {
    console.error('The language could not be loaded', error);
    return getLangPackage(defaultLocale);
  });
  return plugin(
    LocaleCombineProvider,
    { ...languagePackage, theme, defaultLocale },
    { changeLanguage: (value: LocaleProps) => value },
  );
}
