/*
 * Turns back-end messages and configured texts into displayable data. Unreadable content counts as
 * an empty record, and a template that can't be parsed is returned as it is, so neither function
 * throws on bad text.
 */
import { isArgumentElement, isLiteralElement, parse } from '@formatjs/icu-messageformat-parser';
import { parseBackendJson } from '@/services/parse-backend-json';

interface LetterContent {
  businessType?: string;
  noticeTemplate?: {
    content?: string;
    /** Link of the message. */
    relatedUrl?: string;
    noticeTemplateMapping?: { occupyName?: string; value?: string }[] | null;
  } | null;
  [field: string]: unknown;
}

function readContent(content?: string | null): LetterContent {
  try {
    const read: unknown = parseBackendJson(content || '{}');
    // JSON may also hold null, a number or a text, which have no fields to merge.
    return read && typeof read === 'object' ? { ...read } : {};
  } catch {
    return {};
  }
}

/** Merges a message with its JSON content. `getFieldFromTempMapping` returns a value of its template by name. */
export function formatMessageData<Letter extends { content?: string | null }>(letter: Letter) {
  const content = readContent(letter.content);
  const mapping = content.noticeTemplate?.noticeTemplateMapping ?? [];
  return {
    message: { ...letter, ...content },
    getFieldFromTempMapping: (name: string) => mapping.find(({ occupyName }) => occupyName === name)?.value,
  };
}

/** Replaces the "{name}" placeholders of a configured text. A placeholder without a value remains. */
export function formatTemplateMessage<Template extends string | null | undefined>(
  template: Template,
  values: Record<string, string | number | null | undefined>,
): Template | string {
  if (!template) return template;
  try {
    // With `ignoreTag`, markup such as `<b>` stays literal text instead of being parsed as an
    // element.
    return parse(template, { ignoreTag: true })
      .map(element => {
        if (isLiteralElement(element)) return element.value;
        if (!isArgumentElement(element)) return 'value' in element ? element.value : '';
        // An own key with null gives an empty text, while a missing key keeps its placeholder.
        // `Object.hasOwn` keeps `{toString}` from finding the inherited method.
        return Object.hasOwn(values, element.value) ? (values[element.value] ?? '') : `{${element.value}}`;
      })
      .join('');
  } catch {
    return template;
  }
}
