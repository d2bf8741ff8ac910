/**
 * Makes Hermes notice when the phone's time zone has changed, for example after a flight. By itself it only notices this
 * while it converts a date that it doesn't remember, and this date may become the day before.
 */
export function noticeTimeZone() {
  // Hermes remembers up to 32 periods, so at least one of these years is new to it.
  for (let year = 1970; year < 2037; year++) new Date(year, 0).getTime();
}
