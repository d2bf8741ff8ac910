import { uuidV4 } from '@/platform/random';

const ID_FIELD = '@id';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * JSON that keeps shared objects. An object that occurs several times is written once, with an id in "@id", and
 * elsewhere as that id. `prefix` starts each id.
 */
function getInstance(prefix: string) {
  const isId = (value: unknown): value is string => typeof value === 'string' && value.startsWith(prefix);

  /** Replaces each id with its object. Throws if there is none. */
  function parse<Value>(text: string): Value {
    const objects = new Map<unknown, unknown>();
    const references: { holder: Record<string, unknown>; field: string; id: string }[] = [];
    const value = JSON.parse(text, function (this: Record<string, unknown>, field, each) {
      if (field === ID_FIELD) {
        objects.set(each, this);
        return undefined;
      }
      if (isId(each)) references.push({ holder: this, field, id: each });
      return each;
    });
    if (isId(value)) return value as Value;
    for (const { holder, field, id } of references) {
      if (!objects.has(id)) throw new Error(`Can not find object for refId: ${id}`);
      holder[field] = objects.get(id);
    }
    return value;
  }

  function stringify(value: unknown): string {
    const ids = new Map<unknown, string>();
    return JSON.stringify(value, (_, each) => {
      if (!isRecord(each)) return each;
      const knownId = ids.get(each);
      if (knownId) return knownId;
      const id = prefix + uuidV4();
      ids.set(each, id);
      return { ...each, [ID_FIELD]: id };
    });
  }

  return { parse, stringify };
}

export const refJson = { ...getInstance('@id:'), getInstance };
