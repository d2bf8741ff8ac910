/**
 * Reads what the back end sends. Where there is no value it writes null, or leaves the field out: here both read as
 * a field that isn't there, as the types say. What is null among the entries of a list goes, too.
 */
export function readAnswer(json: string, keepsNull: string[] = []) {
  return JSON.parse(json, (name, value) => {
    // Entries that were null have left gaps, which `flat` closes.
    if (Array.isArray(value)) return value.flat(0);
    return value ?? (keepsNull.includes(name) ? null : undefined);
  });
}
