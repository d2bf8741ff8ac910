/** Nothing, and the empty record that some answers hold for it, are the empty text in an input. */
export const toInputText = (value: unknown) =>
  value === undefined || value === null || JSON.stringify(value) === '{}' ? '' : String(value);
