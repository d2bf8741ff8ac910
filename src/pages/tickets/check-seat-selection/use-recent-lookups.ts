/*
 * Keeps a short list of searches in the state and in the user's storage. Each focus reads the
 * stored list again, and each change writes the state first and then the storage.
 */
import { useState } from 'react';
import { useFocus } from '@/platform/navigation';
import { userStorage } from '@/utils/user-storage';
import type { TicketLookup } from '../ticket-lookup/lookup-form';

const MAX_LOOKUPS = 5;

const isEqual = (one: TicketLookup, other: TicketLookup) =>
  one.ceNumber === other.ceNumber && one.name === other.name && one.flightNo === other.flightNo;

async function readLookups(): Promise<TicketLookup[]> {
  // Stored entries may lack fields, and these become empty strings. Anything but an array counts
  // as no searches.
  const stored = await userStorage().getRecord<Partial<TicketLookup>[]>('CHECK_SEAT_LIST');
  return Array.isArray(stored)
    ? stored.map(({ ceNumber = '', name = '', flightNo = '' } = {}) => ({ ceNumber, name, flightNo }))
    : [];
}

/** The latest ticket searches on this phone, newest first. */
export function useRecentLookups() {
  const [lookups, setLookups] = useState<TicketLookup[]>([]);
  useFocus(() => {
    readLookups().then(setLookups);
  });

  // A failed write is ignored: the list on the screen still changes.
  function keep(next: TicketLookup[]) {
    setLookups(next);
    userStorage()
      .set('CHECK_SEAT_LIST', JSON.stringify(next))
      .catch(() => {});
  }

  return {
    lookups,
    add(lookup: TicketLookup) {
      // With five searches stored, a new one goes to the front and the oldest drops out. A known
      // one leaves the order unchanged.
      if (!lookups.some(other => isEqual(other, lookup))) keep([lookup, ...lookups].slice(0, MAX_LOOKUPS));
    },
    remove: (lookup: TicketLookup) => keep(lookups.filter(other => !isEqual(other, lookup))),
    clear: () => keep([]),
  };
}
