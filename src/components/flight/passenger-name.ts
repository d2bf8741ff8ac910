import type { MemberPassenger, PassengerInfo } from '@/services/types/traveller';

const LATIN = /^[ -~]+$/;

/** Joins the names as in "林晓航" or "SMITH ANNA". */
const fullName = (family: string, given: string) =>
  family + (LATIN.test(family) && LATIN.test(given) ? ' ' : '') + given;

/** Name of a passenger in an order. */
export const passengerNameOf = ({ surname, familyName, givenName = '', fullname = '' }: PassengerInfo = {}) =>
  fullName(surname || familyName || '', givenName) || fullname;

/**
 * Name of a saved passenger: the Chinese name, or else the Latin one. Passengers of a flight product may only have
 * `name`.
 */
export function savedPassengerName({ lastName, firstName, lastNameEN, firstNameEN, name }: MemberPassenger) {
  if (lastName && firstName) return fullName(lastName, firstName);
  return lastNameEN && firstNameEN ? fullName(lastNameEN, firstNameEN) : (name ?? '');
}
