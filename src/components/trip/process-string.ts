/** Formats a ticket number as "638-1234567890". Lists of the back end send it with one more character at the end. */
export const processString = (ticketNo = '') => ticketNo.replace(/^([^-]{3})([^-]*)[^-]$/, '$1-$2');
