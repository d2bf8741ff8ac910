import type { Context } from 'hono';
import { speaksEnglish } from './refusal';

/**
 * Returns a replacer for `JSON.stringify`. If the app is in English, it replaces a record's Chinese fields by those
 * in `english`.
 */
export function createTranslator(c: Context) {
  const isEnglish = speaksEnglish(c);
  return (_: string, value: unknown) => {
    if (typeof value !== 'object' || !value || !('english' in value)) return value;
    const { english, ...chinese } = value;
    return isEnglish ? { ...chinese, ...(english as object) } : chinese;
  };
}
