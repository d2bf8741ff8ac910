import { readAnswer } from '@/services/read-answer';

/** Parses a JSON record. Returns an empty object if the text is invalid. */
export function readJson<Fields extends object>(json?: string | null): Partial<Fields> {
  try {
    const read: unknown = readAnswer(json || '{}');
    return typeof read === 'object' && read ? read : {};
  } catch {
    return {};
  }
}
