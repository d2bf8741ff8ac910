/** A ticket's number as people read it and the services take it: "638-1234567890". Lists send it with a digit more. */
export const processString = (ticketNo = '') =>
  ticketNo.includes('-') ? ticketNo : `${ticketNo.slice(0, 3)}-${ticketNo.slice(3, -1)}`;
