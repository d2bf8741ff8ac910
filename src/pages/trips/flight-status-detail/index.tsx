import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { fetchFlightStatus, fetchFlightStatusThird } from '@/services/flight/flight';
import type { FlightStatusRecord } from '@/services/types/flight/status';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { flightStateInFull, statusKeyOf } from '../flight-status';
import { type GroundCell, KnownGroundCells } from '../ground-cells';
import { AircraftCard } from './aircraft-card';
import { FlightBanner } from './flight-banner';
import { FlightTimes } from './flight-times';
import { ThirdData } from './third-data';

export const params = { flyDate: needed(text), flight: needed(handedOver<FlightStatusRecord>()) };

/** With a stopover, a flight has several routes. */
const isSameRoute = (one: FlightStatusRecord, other?: FlightStatusRecord) =>
  one.org?.airportName === other?.org?.airportName && one.dst?.airportName === other?.dst?.airportName;

/** Shows all details of the flight that was chosen in the list. */
export default function FlightStatusDetail() {
  const { formatMessage } = useIntl();
  const { flyDate, flight: listed } = useRouteParams(params);
  const { flightNo } = listed ?? {};
  const query = flightNo && flyDate ? { flightNo, flyDate } : undefined;
  const own = useRecord(fetchFlightStatus, query, { isOnShow: true });
  // Status and gate change while the page is open.
  const flight = own.answer?.resultData?.find(record => isSameRoute(record, listed)) ?? listed;
  const external = useRecord(fetchFlightStatusThird, query, { isOnShow: true });
  const [externalStatus] = external.answer?.resultData ?? [];
  return (
    <PageContainer
      title={formatMessage({ id: 'trips.status.detail', defaultMessage: '航班动态详情' })}
      trackTitle="Flight Status Detail"
      forceInset={{ bottom: 'never' }}
    >
      {flight ? (
        <ScrollView contentContainerStyle={styles.content}>
          <OwnData flight={flight} />
          {externalStatus ? <ThirdData flightInfo={externalStatus} /> : null}
          {external.loading ? <Loading styles={styles.loading} /> : null}
        </ScrollView>
      ) : (
        <StartOver to="FlightStatusSearch" />
      )}
    </PageContainer>
  );
}

function OwnData({ flight }: { flight: FlightStatusRecord }) {
  const status = statusKeyOf(flight.status);
  const hasLanded = status === 'arrived';
  const cells: GroundCell[] = [
    {
      name: { id: 'trips.ground.counter', defaultMessage: '值机柜台' },
      value: flight.checkinCounter?.replaceAll('、', '\n'),
    },
    {
      name: { id: 'trips.ground.gate', defaultMessage: '登机口' },
      value: flight.boardIngGate,
      isNext: status === 'notDeparted',
    },
    { name: { id: 'trips.ground.boarding', defaultMessage: '计划登机' }, value: flight.checkInTime },
    {
      name: { id: 'trips.ground.carousel', defaultMessage: '行李转盘' },
      value: flight.baggageCarousel,
      isNext: hasLanded,
    },
  ];
  return (
    <>
      {status ? <FlightBanner status={status} /> : null}
      <Section isFull>
        <FlightTimes flight={flight} status={flightStateInFull(status)} />
        <KnownGroundCells cells={cells} />
      </Section>
      <AircraftCard flight={flight} />
    </>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  loading: { alignSelf: 'center', marginTop: 12 },
});
