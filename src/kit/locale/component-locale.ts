import type { KitLocale } from './locale-provider';
import { type KitTexts, zhCN } from './zh-cn';

export type ComponentName = Exclude<keyof KitTexts, 'lang'>;

/** What a component's `locale` property takes: texts of its own in place of single texts of the kit. */
export type ComponentLocale<Name extends ComponentName> = Partial<KitTexts[Name]>;

/** A component's texts in the kit's language, Chinese outside any provider. */
export function getComponentLocale<Name extends ComponentName>(
  props: { locale?: ComponentLocale<Name> },
  name: Name,
  context: KitLocale,
): KitTexts[Name] {
  return { ...(context.locale ?? zhCN)[name], ...props.locale };
}

/** The language that a component's `locale` property names, if any. */
export function getLocaleCode({ locale }: { locale?: { locale?: string; exist?: boolean } }) {
  return locale?.locale || (locale?.exist ? 'zh-cn' : undefined);
}
