import { FlightProvider } from '@/components/flight/flight-context';
import { NoFlight } from '../no-flight';
import { useChosenFlight } from '../use-chosen-flight';
import { useDetailParams } from './detail-params';
import { MemberFlightDetail } from './member-flight-detail';
import { StandardFlightDetail } from './standard-flight-detail';

export { params } from './detail-params';

/** Shows the flight chosen in the list, with its fares. */
export default function FlightDetail() {
  const { booking } = useDetailParams();
  return (
    <FlightProvider booking={booking}>
      <ChosenFlight />
    </FlightProvider>
  );
}

function ChosenFlight() {
  const { tripType, voyageType, ticketType, isTransfer } = useDetailParams();
  const journey = useChosenFlight(tripType, voyageType);
  if (!journey) return <NoFlight trackTitle="航班详情" />;
  return ticketType === 'memberActive' && !isTransfer ? (
    <MemberFlightDetail journey={journey} />
  ) : (
    <StandardFlightDetail journey={journey} />
  );
}
