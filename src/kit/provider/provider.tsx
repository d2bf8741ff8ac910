import { LocaleProvider } from '../locale/locale-provider';
import { ThemeProvider, type ThemeProviderProps } from '../theme/theme-provider';

interface ProviderProps extends ThemeProviderProps {
  /** Language of the kit's texts: "zh-cn" or "en-us". */
  locale?: string;
}

/** Sets the kit's language and theme. */
export function Provider({ locale, theme, children }: ProviderProps) {
  return (
    <LocaleProvider locale={locale}>
      <ThemeProvider theme={theme}>{children}</ThemeProvider>
    </LocaleProvider>
  );
}
