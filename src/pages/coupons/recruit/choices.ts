/** The parts of a text in which the back end lists choices. */
export const splitChoices = (options?: unknown) =>
  typeof options === 'string' && options ? options.split(/[;；]/) : [];
