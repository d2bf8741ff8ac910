/** A ticket's number as people read it and the services take it: "638-1234567890". Lists send one character more. */
export const processString = (ticketNo = '') => ticketNo.replace(/^([^-]{3})([^-]*)[^-]$/, '$1-$2');
