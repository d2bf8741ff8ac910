import { getLocales } from 'expo-localization';

/** The language that the phone's owner likes best, as a tag such as "zh-CN". */
export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageTag;
