import type { KitLocale } from './locale-provider';
import { type KitTexts, zhCN } from './zh-cn';

export type ComponentName = Exclude<keyof KitTexts, 'lang'>;

/** The `locale` prop of a component: replaces some of its texts. */
export type ComponentLocale<Name extends ComponentName> = Partial<KitTexts[Name]>;

/** Returns a component's texts in the current language. Without a provider they are Chinese. */
export function getComponentLocale<Name extends ComponentName>(
  props: { locale?: ComponentLocale<Name> },
  name: Name,
  context: KitLocale,
): KitTexts[Name] {
  return { ...(context.locale ?? zhCN)[name], ...props.locale };
}

/** Returns the language in a component's `locale` prop. */
export function getLocaleCode({ locale }: { locale?: { locale?: string; exist?: boolean } }) {
  return locale?.locale || (locale?.exist ? 'zh-cn' : undefined);
}
