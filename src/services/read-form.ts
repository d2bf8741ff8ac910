import { momentOf, writtenMoment } from '@/platform/china-time';
import forms from './answer-forms.json';

/**
 * How a value is written, as `npm run forms` takes it from the type of the answer:
 * - "number", "string", "boolean", or "code" for one of certain texts
 * - the name of one of the `records`
 * - `[form]`, a list
 * - the forms of a record's fields, with "*" for all that have none, and under "!" the records and lists that are empty
 *   when they don't come
 */
type Form = string | Form[] | { [field: string]: Form };

const records: Record<string, Form | undefined> = forms.records;
const answers: Record<string, Form | undefined> = forms.answers;

/** Ids that begin with a zero, or are too long for a number, stay texts. */
const isNumber = (text: string) =>
  /^-?(0|[1-9]\d*)(\.\d+)?$/.test(text) && Math.abs(Number(text)) <= Number.MAX_SAFE_INTEGER;

const IS_DAY = /^\d{4}-\d\d-\d\d/;
/** Fields for days and hours. Others hold numbers that are as long as moments, such as those of tickets. */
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
  // A day such as 20261224 is shorter, one with its hour longer.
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
  // Only where people write freely an empty text is a value.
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
    // Or it would take the place of a default: `{ ...defaults, ...answer }`.
    if (record[name] === undefined) delete record[name];
  }
  for (const [name, empty] of Object.entries(form['!'] ?? {}))
    record[name] ??= read(Array.isArray(empty) ? [] : {}, form[name]);
  return record;
}

/**
 * Gives an answer the form that its type declares. The back end's services differ in how they write a value: a price
 * comes as 1680 and as "1680", a day as a text and as a moment, an empty list as nothing. Screens meet one form of each.
 */
export function readForm<Answer>(address: string, answer: Answer) {
  const form = answers[address];
  // Where there is no payload the whole body comes.
  if ((form === 'number' || form === 'string') && typeof answer === 'object') return undefined as Answer;
  const payload = read(answer, form);
  if (Array.isArray(form)) return (payload ?? []) as Answer;
  // An empty text in place of a record stays: `const { name } = answer` would fail without it.
  return (form === 'number' ? payload : (payload ?? answer)) as Answer;
}
