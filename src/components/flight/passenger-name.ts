import type { MemberPassenger, PassengerInfo } from '@/services/types/traveller';

const LATIN = /^[ -~]+$/;

/** "林晓航", "SMITH ANNA". */
const fullName = (family: string, given: string) =>
  family + (LATIN.test(family) && LATIN.test(given) ? ' ' : '') + given;

/** Of somebody in an order. */
export const passengerNameOf = ({ surname, familyName, givenName = '', fullname = '' }: PassengerInfo = {}) =>
  fullName(surname || familyName || '', givenName) || fullname;

/**
 * Of somebody whom the member has saved: the Chinese name where there is one, else the Latin one. The passengers of a
 * product may have their name in one piece.
 */
export function savedPassengerName({ lastName, firstName, lastNameEN, firstNameEN, name }: MemberPassenger) {
  if (lastName && firstName) return fullName(lastName, firstName);
  return lastNameEN && firstNameEN ? fullName(lastNameEN, firstNameEN) : (name ?? '');
}
