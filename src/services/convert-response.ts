import { momentOf, writtenMoment } from '@/platform/china-time';
import forms from './response-types.json';

/**
 * Describes the type of a value. `npm run response-types` generates it from the response types:
 * - "number", "string", "boolean", or "code" for a union of texts
 * - the name of one of the `records`
 * - `[form]` for a list
 * - the forms of a record's fields, with "*" for all other fields, and "!" for the records and lists that are created empty
 *   if they are missing
 */
type Form = string | Form[] | { [field: string]: Form };

const records: Record<string, Form | undefined> = forms.records;
const answers: Record<string, Form | undefined> = forms.answers;

/** Ids that start with a zero or are too large for a number remain texts. */
const isNumber = (text: string) =>
  /^-?(0|[1-9]\d*)(\.\d+)?$/.test(text) && Math.abs(Number(text)) <= Number.MAX_SAFE_INTEGER;

const IS_DAY = /^\d{4}-\d\d-\d\d/;
/** Names of date and time fields. Other fields have numbers as large as timestamps, such as ticket numbers. */
const TELLS_TIME = /([dD]ate|[dD]ay|[tT]ime|At)(s|List)?$/;

const TRUTHS = new Map<unknown, boolean>([
  ['true', true],
  ['false', false],
  ['1', true],
  ['0', false],
  [1, true],
  [0, false],
]);

function readText(value: unknown, field: string) {
  if (typeof value !== 'number') return value;
  // A date such as 20261224 is smaller than a timestamp, and one with an hour larger.
  const isMoment = TELLS_TIME.test(field) && Math.abs(value) > 1e8 && Math.abs(value) < 1e13;
  return isMoment ? writtenMoment(value) : String(value);
}

function readNumber(value: unknown) {
  if (typeof value !== 'string') return value;
  if (isNumber(value)) return Number(value);
  return IS_DAY.test(value) ? momentOf(value) : value;
}

function read(value: unknown, form: Form | undefined, field = ''): unknown {
  if (form === undefined || value === undefined || value === null) return value;
  // An empty text is only a value in free text fields.
  if (value === '' && form !== 'string') return undefined;
  if (form === 'string' || form === 'code') return readText(value, field);
  if (form === 'number') return readNumber(value);
  if (form === 'boolean') return TRUTHS.get(value) ?? value;
  if (typeof form === 'string') return read(value, records[form]);
  if (Array.isArray(value)) {
    const entryForm = Array.isArray(form) ? form[0] : form['*'];
    return value.map(entry => read(entry, entryForm, field)).filter(entry => entry !== undefined);
  }
  if (Array.isArray(form)) return undefined;
  if (typeof value !== 'object') return value;
  const record = value as Record<string, unknown>;
  for (const [name, field] of Object.entries(value)) {
    record[name] = read(field, form[name] ?? form['*'], name);
    // An undefined field would override a default: `{ ...defaults, ...answer }`.
    if (record[name] === undefined) delete record[name];
  }
  for (const [name, empty] of Object.entries(form['!'] ?? {}))
    record[name] ??= read(Array.isArray(empty) ? [] : {}, form[name]);
  return record;
}

/**
 * Converts a response to its declared types. The back end's services write values differently: a price as 1680 or
 * "1680", a date as text or timestamp, an empty list as nothing.
 */
export function convertResponse<Answer>(address: string, answer: Answer) {
  const form = answers[address];
  // Without a payload the request client returns the whole body.
  if ((form === 'number' || form === 'string') && typeof answer === 'object') return undefined as Answer;
  const payload = read(answer, form);
  if (Array.isArray(form)) return (payload ?? []) as Answer;
  // Returns an empty text instead of a record unchanged: `const { name } = answer` would fail for undefined.
  return (form === 'number' ? payload : (payload ?? answer)) as Answer;
}
