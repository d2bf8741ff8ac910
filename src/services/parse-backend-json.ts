/** Lists in which the position of an entry has a meaning. */
const POSITIONAL_LISTS = ['rights'];

/**
 * Parses the back end's JSON. Removes null fields, because null means the same as a missing field. In lists where the
 * position matters, null becomes ''.
 */
export function parseBackendJson(json: string, keepsNull: string[] = []) {
  return JSON.parse(json, (name, value) => {
    // Removed entries leave gaps, which `flat` closes.
    if (Array.isArray(value))
      return POSITIONAL_LISTS.includes(name) ? Array.from(value, entry => entry ?? '') : value.flat(0);
    return value ?? (keepsNull.includes(name) ? null : undefined);
  });
}
