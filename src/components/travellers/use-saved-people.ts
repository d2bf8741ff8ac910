import { contactList, passengerList } from '@/services/travellers';
import { useRecord } from '@/utils/hooks/use-record';

/**
 * The passengers and contacts that the member has saved. Each return asks for them anew: they may have been corrected
 * on another screen, or removed on another phone. Order nothing for them while they are `renewing` or after an `error`.
 * Without a question none are loaded.
 *
 *     const people = useSavedPeople({ handleDate: [departDate] });
 *
 *     <PassengerAdd people={people} … />
 *     <Button disabled={people.renewing || !!people.error} …>预订</Button>
 */
export function useSavedPeople(question?: { handleDate: string[] }) {
  const passengers = useRecord(passengerList, question, { isOnShow: true });
  const contacts = useRecord(contactList, question && {}, { isOnShow: true });
  const lists = [passengers, contacts];
  return {
    passengers: passengers.answer,
    contacts: contacts.answer,
    renewing: lists.some(({ loading, renewing }) => loading || renewing),
    error: lists.find(({ error }) => error)?.error,
    refresh() {
      for (const { refresh } of lists) refresh();
    },
  };
}

export type SavedPeople = ReturnType<typeof useSavedPeople>;

export const isSameRecord = (one?: object, other?: object) => JSON.stringify(one) === JSON.stringify(other);
