import { useContext } from 'react';
import { type ComponentLocale, type ComponentName, getComponentLocale } from './component-locale';
import { LocaleContext } from './locale-provider';

/** Returns the texts of a component: `const { cancel } = useComponentLocale('Picker', locale)`. */
export function useComponentLocale<Name extends ComponentName>(name: Name, locale?: ComponentLocale<Name>) {
  return getComponentLocale({ locale }, name, useContext(LocaleContext));
}
