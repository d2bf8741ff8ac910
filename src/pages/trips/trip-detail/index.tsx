import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';
import { getItineraryTrips, getTripList } from '@/services/flight/flight';
import type { TripRecord } from '@/services/types/flight/trips';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { FlightInfo } from './flight-info';
import { ServiceList } from './service-list';
import { toTicketFacts } from './ticket-facts';
import { TicketInfo } from './ticket-info';
import { TripSteps } from './trip-steps';

export const params = { flightInfo: needed(handedOver<TripRecord>()) };

/** Shows a trip: its progress, where to go, and the services that can be booked. */
export default function TripDetail() {
  const { formatMessage } = useIntl();
  const { flightInfo: trip } = useRouteParams(params);
  const { airlineCode = '', flightNo = '', ticketNo } = trip ?? {};
  return (
    <PageContainer
      title={`${airlineCode}${flightNo}` || formatMessage({ id: 'trips.title', defaultMessage: '行程详情' })}
      trackTitle="trip details"
    >
      {trip && ticketNo ? <Trip trip={{ ...trip, airlineCode, flightNo }} /> : <NoTrip />}
    </PageContainer>
  );
}

/** Finds a trip again, because its times and status can change. After the flight it is in the history. */
async function findTrip({ ticketNo, flightNo }: Pick<TripRecord, 'ticketNo' | 'flightNo'>) {
  for (const couponStatus of ['UPCOMING', 'HISTORY'] as const) {
    const { data } = await getItineraryTrips({ pageNo: 1, pageSize: 50, reqData: { couponStatus } });
    const found = data.find(trip => trip.ticketNo === ticketNo && trip.flightNo === flightNo);
    if (found) return found;
  }
}

function Trip({ trip }: { trip: TripRecord }) {
  const { ticketNo, travellerName, flightNo } = trip;
  const { answer: current = trip } = useRecord(findTrip, { ticketNo, flightNo }, { isOnShow: true });
  const query = {
    reqData: {
      // The list of trips adds a digit to the ticket number.
      ticketNo: ticketNo.includes('-') ? ticketNo : ticketNo.slice(0, -1),
      passengerName: travellerName,
      flightNo,
    },
    pageNo: 1,
    pageSize: 10,
  };
  const tickets = useRecord(getTripList, query, { isOnShow: true });
  const facts = toTicketFacts(tickets.answer?.data[0] ?? {}, flightNo);
  const pending = tickets.answer ? null : (
    <RecordView record={tickets} inline>
      {() => null}
    </RecordView>
  );
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <TripSteps statusCode={current.couponStatus} />
      <FlightInfo flightInfo={current} flight={facts} pending={pending} />
      {tickets.answer || tickets.loading ? <TicketInfo flight={facts} pending={pending} /> : null}
      <ServiceList ticketNo={ticketNo} travellerName={travellerName} flightNo={flightNo} />
    </ScrollView>
  );
}

/** After a reload, or from a link, the trip is missing. */
const NoTrip = () => (
  <StartOver
    to="Trip"
    text={{ id: 'trips.detail.none', defaultMessage: '请从行程中选择要查看的航班' }}
    action={{ id: 'trips.detail.toTrips', defaultMessage: '查看行程' }}
  />
);

const styles = createStyle({ content: { gap: 12, padding: 12, paddingBottom: 32 } });
