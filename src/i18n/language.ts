import { deviceLanguage } from '@/platform/device-language';
import { appStorage } from '@/platform/storage';
import type { Currency } from './intl';

export type LanguageCode = 'zh-CN' | 'en-US';

export interface LanguagePackage {
  messages: Record<string, string>;
  /** The kit's name of the language. */
  pelsa: 'zh-cn' | 'en-us';
  language: LanguageCode;
  locale: string;
  /** The currency in which prices are signed. */
  currency: Currency;
}

const LANGUAGE_STORAGE_KEY = 'language';
export const DEFAULT_LANGUAGE: LanguageCode = 'zh-CN';

export const LANGUAGE_PACKAGES_MAP: Record<LanguageCode, () => Promise<{ default: LanguagePackage }>> = {
  // Chinese comes with the app, as most people speak it. Other languages load when they are asked for.
  'zh-CN': async () => require('./packages/zh-CN'),
  'en-US': () => import('./packages/en-US'),
};

export const isUsefulLocale = (code?: string | null): code is LanguageCode =>
  !!code && Object.hasOwn(LANGUAGE_PACKAGES_MAP, code);

/** What the user chose, also a language that the app doesn't speak; the empty text follows the device. */
export const chosenLanguage = async () =>
  (await appStorage.get(LANGUAGE_STORAGE_KEY).catch(() => null)) ?? '';

/** The language in force: the given one, else the user's choice, else the device's first, else Chinese. */
export async function getCurrentLocale(code?: string): Promise<LanguageCode> {
  if (isUsefulLocale(code)) return code;
  const chosen = await chosenLanguage();
  if (isUsefulLocale(chosen)) return chosen;
  const preferred = deviceLanguage();
  return isUsefulLocale(preferred) ? preferred : DEFAULT_LANGUAGE;
}

export async function getLangPackage(code: LanguageCode): Promise<LanguagePackage> {
  return (await LANGUAGE_PACKAGES_MAP[code]()).default;
}

/** Remembers the user's choice; the empty text follows the device. */
export function saveLocale(code?: string): Promise<void> {
  return code ? appStorage.set(LANGUAGE_STORAGE_KEY, code) : appStorage.remove(LANGUAGE_STORAGE_KEY);
}
