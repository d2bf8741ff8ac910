import { readAnswer } from '@/services/read-answer';

/** The record that a JSON text holds. One that can't be read holds nothing. */
export function readJson<Fields extends object>(json?: string | null): Partial<Fields> {
  try {
    const read: unknown = readAnswer(json || '{}');
    return typeof read === 'object' && read ? read : {};
  } catch {
    return {};
  }
}
