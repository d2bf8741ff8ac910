/** Browsers keep the page open after an error anyway. */
export function surviveErrors() {}
