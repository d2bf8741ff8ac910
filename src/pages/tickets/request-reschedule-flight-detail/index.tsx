import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { FareList } from '@/components/flight/flight-detail/fare-list';
import { flightDetailStyles as styles } from '@/components/flight/flight-detail/flight-detail-styles';
import { FlightSummary, FlightTitle } from '@/components/flight/flight-detail/flight-summary';
import { NavigationService } from '@/platform/navigation';
import type { FlightBrand } from '@/services/types/flight/search';
import { useRecord } from '@/utils/hooks/use-record';
import { toChange, useChange } from '../reschedule-store';
import { loadChange } from './load-change';
import { RescheduleFareCard } from './reschedule-fare-card';

const TRACK_TITLE = '航班详情';

/** The fares of the flight that people want to change to. */
export default function RequestRescheduleFlightDetail() {
  const change = useChange();
  return change?.flightInfo.flightInfoKey ? (
    <Fares {...change} />
  ) : (
    <PageContainer trackTitle={TRACK_TITLE} />
  );
}

function Fares({
  order,
  journey: left,
  part,
  selectedPassengers,
  flightInfo,
  shoppingKey,
  setChangedOrder,
  setExtraInfo,
}: NonNullable<ReturnType<typeof useChange>>) {
  const { flightInfoKey, flightNo, onePrice } = flightInfo;
  const detail = useRecord(loadChange, {
    change: toChange(order, selectedPassengers),
    flight: { flightInfoKey, shoppingKey, flightId: left.flightId },
    seats: onePrice ? { flightNo } : undefined,
  });
  const journey = detail.answer ?? flightInfo;

  function choose(fare: FlightBrand) {
    setChangedOrder({ ...journey, ...fare });
    setExtraInfo(fare);
    NavigationService.navigate('RequestReschedulePreOrder', part);
  }

  return (
    <PageContainer
      titleType="flight"
      title={<FlightTitle journey={journey} />}
      trackTitle={TRACK_TITLE}
      headerStyle={styles.pageHeader}
      style={styles.page}
    >
      <View style={styles.detailWrapper}>
        <FlightSummary journey={journey} />
        <RecordView record={detail}>
          {({ brands = [], isCn }) => (
            <FareList fares={brands}>
              {(fare, isOrdinary) => (
                <RescheduleFareCard
                  {...fare}
                  {...(isOrdinary && { isInter: isCn === false })}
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
