/** Removes spaces, because numbers and codes are often printed and copied in groups. */
export const removeSpaces = (typed: string) => typed.replace(/\s/g, '');
