import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { FareList } from '@/components/flight/flight-detail/fare-list';
import { flightDetailStyles as styles } from '@/components/flight/flight-detail/flight-detail-styles';
import { FlightSummary, FlightTitle } from '@/components/flight/flight-detail/flight-summary';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';
import type { FlightBrand } from '@/services/types/flight/search';
import { useRecord } from '@/utils/hooks/use-record';
import { type FlightChange, type NewFlight, toSearch, useChange } from '../flight-change';
import { NoChange } from '../no-change';
import { loadChange } from './load-change';
import { RescheduleFareCard } from './reschedule-fare-card';

const TRACK_TITLE = '航班详情';

export { params } from '../flight-change';

/** Shows the fares of the new flight. */
export default function RequestRescheduleFlightDetail() {
  const { formatMessage } = useIntl();
  const started = useChange();
  const flight = started?.change.flight;
  return flight ? (
    <Fares {...started} flight={flight} />
  ) : (
    <PageContainer
      title={formatMessage({ id: 'tickets.change.title', defaultMessage: '申请改期' })}
      trackTitle={TRACK_TITLE}
    >
      <NoChange />
    </PageContainer>
  );
}

interface FaresProps extends NonNullable<ReturnType<typeof useChange>> {
  flight: NewFlight;
}

function Fares({ change, oldFlight, part, flight }: FaresProps) {
  const { order, passengers, shoppingKey } = change;
  const { flightInfoKey, flightNo, onePrice } = flight;
  const detail = useRecord(loadChange, {
    change: toSearch(order, passengers),
    flight: { flightInfoKey, shoppingKey, flightId: oldFlight.flightId },
    seats: onePrice ? { flightNo } : undefined,
  });
  const journey = detail.answer ?? flight;

  function choose(fare: FlightBrand) {
    const next: FlightChange = { ...change, flight: journey, fare };
    NavigationService.navigate('RequestReschedulePreOrder', { change: next, ...part });
  }

  return (
    <PageContainer titleType="flight" title={<FlightTitle journey={journey} />} trackTitle={TRACK_TITLE}>
      <View style={styles.detailWrapper}>
        <FlightSummary isForChange journey={journey} />
        <RecordView record={detail}>
          {({ brands, isCn }) => (
            <FareList fares={brands}>
              {(fare, isForEveryone) => (
                <RescheduleFareCard
                  {...fare}
                  {...(isForEveryone && { isInter: isCn === false })}
                  orderType={order.itemInfo?.orderType}
                  onSelected={choose}
                />
              )}
            </FareList>
          )}
        </RecordView>
      </View>
    </PageContainer>
  );
}
