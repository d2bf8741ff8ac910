import { contactList, passengerList } from '@/services/travellers';
import { useRecord } from '@/utils/hooks/use-record';

/**
 * Fetches the member's saved passengers and contacts, again on each return to the screen. Disable the order button
 * while they are `refetching` or after an `error`, because they may have changed on another screen or phone. Without a
 * `query` it fetches nothing.
 *
 *     const people = useSavedPeople({ handleDate: [departDate] });
 *
 *     <PassengerAdd people={people} … />
 *     <Button disabled={people.refetching || !!people.error} …>预订</Button>
 */
export function useSavedPeople(query?: { handleDate: string[] }) {
  const passengers = useRecord(passengerList, query, { isOnShow: true });
  const contacts = useRecord(contactList, query && {}, { isOnShow: true });
  const lists = [passengers, contacts];
  return {
    passengers: passengers.answer,
    contacts: contacts.answer,
    refetching: lists.some(({ loading, refetching }) => loading || refetching),
    error: lists.find(({ error }) => error)?.error,
    refresh() {
      for (const { refresh } of lists) refresh();
    },
  };
}

export type SavedPeople = ReturnType<typeof useSavedPeople>;

export const isSameRecord = (one?: object, other?: object) => JSON.stringify(one) === JSON.stringify(other);
