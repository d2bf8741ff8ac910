import { momentOf, writtenMoment } from '@/platform/china-time';
import responseTypes from './response-types.json';

/**
 * Describes the type of a value. `npm run response-types` generates it from the response types:
 * - "number", "string", "boolean", or "code" for a union of texts
 * - the name of one of the `records`
 * - `[type]` for a list
 * - the types of a record's fields, with "*" for all other fields, and "!" for the records and lists that are created empty
 *   if they are missing
 */
type ValueType = string | ValueType[] | { [field: string]: ValueType };

const records: Record<string, ValueType | undefined> = responseTypes.records;
const responses: Record<string, ValueType | undefined> = responseTypes.responses;

/** Ids that start with a zero or are too large for a number remain texts. */
const isNumber = (text: string) =>
  /^-?(0|[1-9]\d*)(\.\d+)?$/.test(text) && Math.abs(Number(text)) <= Number.MAX_SAFE_INTEGER;

const DATE = /^\d{4}-\d\d-\d\d/;
/** Names of date and time fields. Other fields have numbers as large as timestamps, such as ticket numbers. */
const TIME_FIELD = /([dD]ate|[dD]ay|[tT]ime|At)(s|List)?$/;
/** A moment in UTC or China's time. */
const MOMENT = /^\d{4}-\d\d-\d\dT[\d:.]+(Z|[+-]00:?00|\+08:?00)$/;
/** A local time of an airport abroad. */
const LOCAL_TIME = /^(\d{4}-\d\d-\d\dT[\d:.]+)[+-]\d\d:?\d\d$/;

const BOOLEANS = new Map<unknown, boolean>([
  ['true', true],
  ['false', false],
  ['1', true],
  ['0', false],
  [1, true],
  [0, false],
]);

function toText(value: unknown, field: string) {
  const isTime = TIME_FIELD.test(field);
  if (typeof value === 'string') {
    if (!isTime) return value;
    const moment = MOMENT.test(value) ? momentOf(value) : Number.NaN;
    return Number.isNaN(moment) ? value.replace(LOCAL_TIME, '$1') : momentText(moment, field);
  }
  if (typeof value !== 'number') return value;
  // A date such as 20261224 is smaller than a timestamp, and one with an hour larger.
  const isTimestamp = isTime && Math.abs(value) > 1e8 && Math.abs(value) < 1e13;
  return isTimestamp ? momentText(value, field) : String(value);
}

/** Formats midnight as a day, except in fields such as `departTime`. */
function momentText(moment: number, field: string) {
  const text = writtenMoment(moment);
  return text.length === 10 && /time$/i.test(field) ? `${text} 00:00:00` : text;
}

function toNumber(value: unknown) {
  if (typeof value !== 'string') return value;
  if (isNumber(value)) return Number(value);
  return DATE.test(value) ? momentOf(value) : value;
}

function convert(value: unknown, type: ValueType | undefined, field = ''): unknown {
  if (type === undefined || value === undefined || value === null) return value;
  // An empty text is only a value in free text fields.
  if (value === '' && type !== 'string') return undefined;
  if (type === 'string' || type === 'code') return toText(value, field);
  if (type === 'number') return toNumber(value);
  if (type === 'boolean') return BOOLEANS.get(value) ?? value;
  if (typeof type === 'string') return convert(value, records[type]);
  if (Array.isArray(value)) {
    const entryType = Array.isArray(type) ? type[0] : type['*'];
    return value.map(entry => convert(entry, entryType, field)).filter(entry => entry !== undefined);
  }
  if (Array.isArray(type)) return undefined;
  if (typeof value !== 'object') return value;
  const record = value as Record<string, unknown>;
  for (const [name, entry] of Object.entries(value)) {
    record[name] = convert(entry, type[name] ?? type['*'], name);
    // An undefined field would override a default: `{ ...defaults, ...answer }`.
    if (record[name] === undefined) delete record[name];
  }
  for (const [name, empty] of Object.entries(type['!'] ?? {}))
    record[name] ??= convert(Array.isArray(empty) ? [] : {}, type[name]);
  return record;
}

/**
 * Converts a response to its declared types. The back end's services write values differently: a price as 1680 or
 * "1680", a date as text, timestamp or with an offset, an empty list as nothing.
 */
export function convertResponse<Answer>(address: string, answer: Answer) {
  const type = responses[address];
  // Without a payload the request client returns the whole body.
  if ((type === 'number' || type === 'string') && typeof answer === 'object') return undefined as Answer;
  const payload = convert(answer, type);
  if (Array.isArray(type)) return (payload ?? []) as Answer;
  // Returns an empty text instead of a record unchanged: `const { name } = answer` would fail for undefined.
  return (type === 'number' ? payload : (payload ?? answer)) as Answer;
}
