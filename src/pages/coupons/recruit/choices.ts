/** Splits a string in which the back end lists choices. */
export const splitChoices = (options?: unknown) =>
  typeof options === 'string' && options ? options.split(/[;；]/) : [];
