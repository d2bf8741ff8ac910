import { createContext, type ReactNode, useMemo } from 'react';
import { enUS } from './en-us';
import { type KitTexts, zhCN } from './zh-cn';

export interface KitLocale {
  locale: KitTexts | null;
}

export const LocaleContext = createContext<KitLocale>({ locale: null });

interface LocaleProviderProps {
  /** "zh-cn" for Chinese. All other values are English. */
  locale?: string;
  children?: ReactNode;
}

/** Sets the language of the kit's components. */
export function LocaleProvider({ locale = 'zh-cn', children }: LocaleProviderProps) {
  const value = useMemo(
    () => ({ locale: { ...(locale === 'zh-cn' ? zhCN : enUS), lang: locale } }),
    [locale],
  );
  return <LocaleContext value={value}>{children}</LocaleContext>;
}
