/** On a phone all code is there from the start. */
export const loadSharedCode = async () => {};
export function loadSharedCodeWithPages() {}
