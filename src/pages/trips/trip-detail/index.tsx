import { useEffect } from 'react';
import { View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import { getTripList } from '@/services/flight/flight';
import type { TripRecord } from '@/services/types/flight/trips';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { createStyle } from '@/utils/theme';
import { FlightInfo } from './flight-info';
import { ServiceList } from './service-list';
import { toTicketFacts } from './ticket-facts';
import { TicketInfo } from './ticket-info';
import { TripSteps } from './trip-steps';

export const params = { flightInfo: needed(handedOver<TripRecord>()) };

/** A trip: how far it has got, where to go, what can still be booked for it. */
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

function Trip({ trip }: { trip: TripRecord }) {
  const { ticketNo, travellerName, flightNo } = trip;
  const { answer, loading, ask } = useLatestAnswer(getTripList);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    ask({
      reqData: {
        // Lists send the number with a digit more.
        ticketNo: ticketNo.includes('-') ? ticketNo : ticketNo.slice(0, -1),
        passengerName: travellerName,
        flightNo,
      },
      pageNo: 1,
      pageSize: 10,
    });
  }, []);
  const facts = toTicketFacts(answer?.data[0] ?? {}, flightNo);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <TripSteps trip={trip} />
      <FlightInfo flightInfo={trip} flight={facts} />
      <TicketInfo flight={facts} />
      <ServiceList {...{ ticketNo, travellerName, flightNo }} />
      <Loading toast visible={loading} />
    </ScrollView>
  );
}

/** After a reload, or by a link, nobody knows which trip is meant. */
const NoTrip = () => (
  <View style={styles.none}>
    <Empty
      imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
      emptyLabel={<FormattedMessage id="trips.detail.none" defaultMessage="请从行程中选择要查看的航班" />}
      buttonText={
        <Button
          type="primary"
          capsule
          onPress={() => NavigationService.navigate('Trip')}
          style={styles.button}
        >
          <FormattedMessage id="trips.detail.toTrips" defaultMessage="查看行程" />
        </Button>
      }
    />
  </View>
);

const styles = createStyle({
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  none: { flex: 1 },
  button: { minWidth: 120, marginTop: 20 },
});
