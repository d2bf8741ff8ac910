import { useContext } from 'react';
import { type ComponentLocale, type ComponentName, getComponentLocale } from './component-locale';
import { LocaleContext } from './locale-provider';

/** The texts that the component of this name shows: `const { cancel } = useComponentLocale('Picker', locale)`. */
export function useComponentLocale<Name extends ComponentName>(name: Name, locale?: ComponentLocale<Name>) {
  return getComponentLocale({ locale }, name, useContext(LocaleContext));
}
