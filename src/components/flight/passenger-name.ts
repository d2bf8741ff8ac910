import type { PassengerInfo } from '@/services/types/traveller';

const LATIN = /^[ -~]+$/;

/** "林晓航", "SMITH ANNA". */
export function passengerNameOf({ surname, familyName, givenName = '' }: PassengerInfo = {}): string {
  const family = surname || familyName || '';
  return family + (LATIN.test(family) && LATIN.test(givenName) ? ' ' : '') + givenName;
}
