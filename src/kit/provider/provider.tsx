import { LocaleProvider } from '../locale/locale-provider';
import { ThemeProvider, type ThemeProviderProps } from '../theme/theme-provider';

interface ProviderProps extends ThemeProviderProps {
  /** "zh-cn" or "en-us": the language of the kit's own texts. */
  locale?: string;
}

/** The kit's root: its language and its theme for everything inside. */
export function Provider({ locale, theme, children }: ProviderProps) {
  return (
    <LocaleProvider locale={locale}>
      <ThemeProvider theme={theme}>{children}</ThemeProvider>
    </LocaleProvider>
  );
}
