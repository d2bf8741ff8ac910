import { parseBackendJson } from '@/services/parse-backend-json';

/** Parses a JSON record. Returns an empty object if the text is invalid. */
export function readJson<Fields extends object>(json?: string | null): Partial<Fields> {
  try {
    const read: unknown = parseBackendJson(json || '{}');
    return typeof read === 'object' && read ? read : {};
  } catch {
    return {};
  }
}
