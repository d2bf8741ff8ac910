import type { Context } from 'hono';
import { speaksEnglish } from './refusal';

/**
 * For who writes an answer as JSON: the fields that a record of the world holds under `english` take the place of
 * its Chinese ones when the app speaks English.
 */
export function translated(c: Context) {
  const isEnglish = speaksEnglish(c);
  return (_: string, value: unknown) => {
    if (typeof value !== 'object' || !value || !('english' in value)) return value;
    const { english, ...chinese } = value;
    return isEnglish ? { ...chinese, ...(english as object) } : chinese;
  };
}
