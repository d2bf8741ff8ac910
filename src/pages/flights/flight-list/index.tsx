import { FlightProvider } from '@/components/flight/flight-context';
import { FlightListPage } from './flight-list-page';
import { MemberActiveFlightListPage } from './member-active-flight-list-page';
import { useListParams } from './use-list-params';

export { tripParams as params } from '../trip-params';

/** The search results for one direction. Ordinary searches show flights with member offers. */
export default function FlightList() {
  const { ticketType, booking } = useListParams();
  return (
    <FlightProvider booking={booking}>
      {ticketType === 'memberActive' ? <MemberActiveFlightListPage /> : <FlightListPage />}
    </FlightProvider>
  );
}
