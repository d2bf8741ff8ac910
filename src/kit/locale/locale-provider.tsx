import { createContext, type ReactNode, useMemo } from 'react';
import { enUS } from './en-us';
import { type KitTexts, zhCN } from './zh-cn';

export interface KitLocale {
  locale: KitTexts | null;
}

export const LocaleContext = createContext<KitLocale>({ locale: null });

interface LocaleProviderProps {
  /** "zh-cn"; any other language shows the English texts. */
  locale?: string;
  children?: ReactNode;
}

/** Gives the kit's components inside it their texts. */
export function LocaleProvider({ locale = 'zh-cn', children }: LocaleProviderProps) {
  const value = useMemo(
    () => ({ locale: { ...(locale === 'zh-cn' ? zhCN : enUS), lang: locale } }),
    [locale],
  );
  return <LocaleContext value={value}>{children}</LocaleContext>;
}
