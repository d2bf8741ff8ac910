/** Lists whose entries are told apart by their places. */
const BY_PLACE = ['rights'];

/**
 * Reads the back end's JSON. Null means the same as a field that is left out, and so do the types: it is removed. In
 * lists where each entry has its place, an empty text stands for it.
 */
export function readAnswer(json: string, keepsNull: string[] = []) {
  return JSON.parse(json, (name, value) => {
    // Entries that were null have left gaps, which `flat` closes.
    if (Array.isArray(value))
      return BY_PLACE.includes(name) ? Array.from(value, entry => entry ?? '') : value.flat(0);
    return value ?? (keepsNull.includes(name) ? null : undefined);
  });
}
