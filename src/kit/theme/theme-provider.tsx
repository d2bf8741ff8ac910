import { createContext, type ReactNode, useMemo } from 'react';
import type { Variables } from '../style-sheet';
import { defaultThemeVariables } from './default-variables';
import { ThemeManager } from './theme-manager';

ThemeManager.inject(defaultThemeVariables, false);

export const ThemeContext = createContext<Variables>(defaultThemeVariables);

export interface ThemeProviderProps {
  theme?: Variables;
  children?: ReactNode;
}

/** Keeps the theme table in step with `theme`. */
export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  // The theme is set before the children draw, so that their styles resolve against it.
  ThemeManager.replace(theme);
  const value = useMemo(() => ({ ...defaultThemeVariables, ...theme }), [theme]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}
