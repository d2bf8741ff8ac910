import { createContext, type ReactNode, useMemo } from 'react';
import { LocaleProvider } from '../locale/locale-provider';
import type { Variables } from '../style-sheet';
import { defaultThemeVariables } from '../theme/default-variables';
import { ThemeManager } from '../theme/theme-manager';

ThemeManager.inject(defaultThemeVariables, false);

export const ThemeContext = createContext<Variables>(defaultThemeVariables);

interface ThemeProviderProps {
  theme?: Variables;
  children?: ReactNode;
}

/** Keeps the theme table in step with `theme`. */
export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  // Before the children draw, so that their styles resolve against this theme.
  ThemeManager.replace(theme);
  const value = useMemo(() => ({ ...defaultThemeVariables, ...theme }), [theme]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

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
