import { uuidV4 } from '@/platform/random';

const ANCHOR = '@id';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * JSON that keeps shared objects. An object that occurs several times is written once, with an id in "@id", and
 * elsewhere as that id. `prefix` starts each id.
 */
function getInstance(prefix: string) {
  const isName = (value: unknown): value is string => typeof value === 'string' && value.startsWith(prefix);

  /** Replaces each id with its object. Throws if there is none. */
  function parse<Value>(text: string): Value {
    const named = new Map<unknown, unknown>();
    const places: { holder: Record<string, unknown>; field: string; name: string }[] = [];
    const value = JSON.parse(text, function (this: Record<string, unknown>, field, each) {
      if (field === ANCHOR) {
        named.set(each, this);
        return undefined;
      }
      if (isName(each)) places.push({ holder: this, field, name: each });
      return each;
    });
    if (isName(value)) return value as Value;
    for (const { holder, field, name } of places) {
      if (!named.has(name)) throw new Error(`Can not find object for refId: ${name}`);
      holder[field] = named.get(name);
    }
    return value;
  }

  function stringify(value: unknown): string {
    const names = new Map<unknown, string>();
    return JSON.stringify(value, (_, each) => {
      if (!isRecord(each)) return each;
      const known = names.get(each);
      if (known) return known;
      const name = prefix + uuidV4();
      names.set(each, name);
      return { ...each, [ANCHOR]: name };
    });
  }

  return { parse, stringify };
}

export const refJson = { ...getInstance('@id:'), getInstance };
