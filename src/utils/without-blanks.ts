/** Numbers and codes are printed in groups, and copied so. The blanks are no part of them. */
export const withoutBlanks = (typed: string) => typed.replace(/\s/g, '');
