import { getLocales } from 'expo-localization';

/**
 * Returns the phone's preferred language, such as "zh-CN". Android 14 appends regional preferences, as in
 * "en-US-u-mu-celsius". They are removed.
 */
export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageTag.replace(/-u-.*/, '');
