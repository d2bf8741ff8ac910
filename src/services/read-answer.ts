/** Lists whose entries are told apart by their places. */
const BY_PLACE = ['rights'];

/**
 * Reads what the back end sends. Where there is no value it writes null, or leaves the field out: here both read as
 * a field that isn't there, as the types say. What is null among the entries of a list goes, too, or is an empty text
 * where each entry has its place.
 */
export function readAnswer(json: string, keepsNull: string[] = []) {
  return JSON.parse(json, (name, value) => {
    // Entries that were null have left gaps, which `flat` closes.
    if (Array.isArray(value))
      return BY_PLACE.includes(name) ? Array.from(value, entry => entry ?? '') : value.flat(0);
    return value ?? (keepsNull.includes(name) ? null : undefined);
  });
}
