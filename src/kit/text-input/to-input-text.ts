/** Converts a value to a string. Some responses contain {} for a missing value. */
export const toInputText = (value: unknown) =>
  value === undefined || value === null || JSON.stringify(value) === '{}' ? '' : String(value);
