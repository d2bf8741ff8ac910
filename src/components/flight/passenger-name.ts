import type { MemberPassenger, PassengerInfo } from '@/services/types/traveller';
import { bookedNames } from '@/utils/identity';

const LATIN = /^[ -~]+$/;

/** Joins the names as in "林晓航" or "SMITH ANNA". */
const fullName = (family: string, given: string) =>
  family + (LATIN.test(family) && LATIN.test(given) ? ' ' : '') + given;

/** Name of a passenger in an order. */
export const passengerNameOf = ({ surname, familyName, givenName = '', fullname = '' }: PassengerInfo = {}) =>
  fullName(surname || familyName || '', givenName) || fullname;

/** Name of a saved passenger. Passengers of a flight product may only have `name`. */
export function savedPassengerName(passenger: MemberPassenger) {
  const { surname, givenName } = bookedNames(passenger);
  return surname && givenName ? fullName(surname, givenName) : (passenger.name ?? '');
}
