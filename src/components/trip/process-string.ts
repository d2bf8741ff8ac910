/** A ticket's number as people read it and the services take it: "638-1234567890". Lists send it with a digit more. */
export const processString = (ticketNo: string | number = '') =>
  String(ticketNo).replace(/^(\d{3})(\d*)\d$/, '$1-$2');
