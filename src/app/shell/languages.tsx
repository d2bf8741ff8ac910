import { type ReactNode, useEffect } from 'react';
import { Platform } from 'react-native';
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
import { onAppReturn } from '@/platform/app-return';
import { usePersistFn } from '@/platform/use-persist-fn';
import { type PluginRecord, plugin, wendle } from './wendle';

export interface LocaleProps extends LanguagePackage {
  theme: Variables;
  defaultLocale: LanguageCode;
}

/** Provides language, currency and theme to the app. */
export function LocaleCombineProvider({
  theme,
  pelsa,
  language,
  locale,
  messages,
  currency,
  children,
}: LocaleProps & { children?: ReactNode }) {
  // The user may have changed the phone's language meanwhile. Requests use the new one at once.
  const followPhone = usePersistFn(async () => {
    const current = await getCurrentLocale();
    if (current === language) return;
    const languagePackage = await getLangPackage(current);
    await wendle.trigger<LocaleProps>('changeLanguage', props => ({ ...props, ...languagePackage }));
  });
  useEffect(() => onAppReturn(() => followPhone().catch(() => {})), []);
  // Tells a browser's screen reader how to pronounce the texts.
  useEffect(() => {
    if (Platform.OS === 'web') document.documentElement.lang = locale;
  }, [locale]);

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
