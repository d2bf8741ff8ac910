import { deviceLanguage } from '@/platform/device-language';
import { appStorage } from '@/platform/storage';
import type { Currency } from './intl';

export type LanguageCode = 'zh-CN' | 'en-US';

export interface LanguagePackage {
  messages: Record<string, string>;
  /** Language code of the component kit. */
  pelsa: 'zh-cn' | 'en-us';
  language: LanguageCode;
  locale: string;
  currency: Currency;
}

const LANGUAGE_STORAGE_KEY = 'language';
export const DEFAULT_LANGUAGE: LanguageCode = 'zh-CN';

export const LANGUAGE_PACKAGES_MAP: Record<LanguageCode, () => Promise<{ default: LanguagePackage }>> = {
  // Most users speak Chinese, so it is part of the startup bundle. Other languages load on demand.
  'zh-CN': async () => require('./packages/zh-CN'),
  'en-US': () => import('./packages/en-US'),
};

export const isUsefulLocale = (code?: string | null): code is LanguageCode =>
  !!code && Object.hasOwn(LANGUAGE_PACKAGES_MAP, code);

/** Returns the saved language, which may be unsupported. '' follows the device. */
export const getSavedLanguage = async () =>
  (await appStorage.get(LANGUAGE_STORAGE_KEY).catch(() => null)) ?? '';

/** Returns the given language if it is supported, else the saved one, else the device's, else Chinese. */
export async function getCurrentLocale(code?: string): Promise<LanguageCode> {
  if (isUsefulLocale(code)) return code;
  const chosen = await getSavedLanguage();
  if (isUsefulLocale(chosen)) return chosen;
  const preferred = deviceLanguage();
  return isUsefulLocale(preferred) ? preferred : DEFAULT_LANGUAGE;
}

export async function getLangPackage(code: LanguageCode): Promise<LanguagePackage> {
  return (await LANGUAGE_PACKAGES_MAP[code]()).default;
}

/** Saves the user's choice. '' follows the device. */
export function saveLocale(code?: string): Promise<void> {
  return code ? appStorage.set(LANGUAGE_STORAGE_KEY, code) : appStorage.remove(LANGUAGE_STORAGE_KEY);
}
