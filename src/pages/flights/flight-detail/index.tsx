import { PageContainer } from '@/app/shell/page-container';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import { NavigationService, useFocus } from '@/platform/navigation';
import { useDetailParams } from './detail-params';
import { MemberFlightDetail } from './member-flight-detail';
import { StandardFlightDetail } from './standard-flight-detail';

/** The flight that was tapped in the list, with its fares. */
export default function FlightDetail() {
  return (
    <FlightProvider>
      <ChosenFlight />
    </FlightProvider>
  );
}

function ChosenFlight() {
  const { goFlightDetail, backFlightDetail } = useFlightBooking().flightStore;
  const { tripType, voyageType, ticketType, isTransfer } = useDetailParams();
  const journey = tripType === 'RT' && voyageType === 'back' ? backFlightDetail : goFlightDetail;

  // A reload forgets the flight, and so does a new search.
  useFocus(() => {
    if (!journey) NavigationService.returnTo('FlightSearch');
  });
  if (!journey) return <PageContainer trackTitle="航班详情" />;
  return ticketType === 'memberActive' && !isTransfer ? (
    <MemberFlightDetail journey={journey} />
  ) : (
    <StandardFlightDetail journey={journey} />
  );
}
