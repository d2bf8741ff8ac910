import { getLocales } from 'expo-localization';

/** Returns the phone's preferred language, such as "zh-CN". */
export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageTag;
