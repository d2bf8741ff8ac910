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

/** Applies `theme`. */
export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  // Must be set before the children render.
  ThemeManager.replace(theme);
  const value = useMemo(() => ({ ...defaultThemeVariables, ...theme }), [theme]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}
