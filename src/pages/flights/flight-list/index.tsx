import { FlightProvider } from '@/components/flight/flight-context';
import { FlightListPage } from './flight-list-page';
import { MemberActiveFlightListPage } from './member-active-flight-list-page';
import { useListParams } from './use-list-params';

export { tripParams as params } from '../trip-params';

/** What a search found for one direction. An ordinary search shows the flights with their offers for members. */
export default function FlightList() {
  const { ticketType, booking } = useListParams();
  return (
    <FlightProvider booking={booking}>
      {ticketType === 'memberActive' ? <MemberActiveFlightListPage /> : <FlightListPage />}
    </FlightProvider>
  );
}
