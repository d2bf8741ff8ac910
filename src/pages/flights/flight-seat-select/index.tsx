import { useRef, useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { flag, handedOver, text, useRouteParams } from '@/app/shell/route-params';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { keepFreeSeats } from '@/components/flight/find-seat';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import { SeatLegend } from '@/components/flight/seat-map/seat-legend';
import { SeatMap } from '@/components/flight/seat-map/seat-map';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { useThemes } from '@/design/themes';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { fetchFlightSeatMap } from '@/services/flight/flight';
import type { SeatMapQuery } from '@/services/types/flight/search';
import type { CabinModel, SeatMapSeat } from '@/services/types/flight/seats';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { NoFlight } from '../no-flight';
import { tripParams } from '../trip-params';
import { useChosenFlight, useNextStep } from '../use-chosen-flight';

const MAX_SEATS = 3;

const getCabins = async (query: SeatMapQuery) =>
  (await fetchFlightSeatMap(query)).resultData?.airModel?.cabinModels;

export const params = {
  ...tripParams,
  shoppingKey: text,
  cabinClass: text,
  pricePointUUID: text,
  isTransfer: flag,
  /** Already loaded by the fare screen. */
  cabins: handedOver<CabinModel[]>(),
};

/** Starts with the cabins from the previous screen, and reloads them on return. */
function useCabins(loaded?: CabinModel[], query?: SeatMapQuery) {
  const first = useRef(loaded);
  return useRecord(async (query: SeatMapQuery) => {
    const cabins = first.current ?? (await getCabins(query));
    first.current = undefined;
    return cabins?.filter(({ rowInfo }) => rowInfo?.length);
  }, query);
}

/** Chooses seats included in the fare, before the passengers are known. */
export default function FlightSeatSelect() {
  const { booking } = useRouteParams(params);
  return (
    <FlightProvider booking={booking}>
      <AdvanceSeats />
    </FlightProvider>
  );
}

function AdvanceSeats() {
  const { formatMessage } = useIntl();
  const { baseBgUrl } = useThemes();
  const { brands, updateSeatList } = useFlightBooking();
  const {
    tripType = 'OW',
    voyageType = 'go',
    pricePointUUID,
    isTransfer,
    cabins: loaded,
    ...choice
  } = useRouteParams(params);
  const { shoppingKey } = choice;
  const isReturn = tripType === 'RT' && voyageType === 'back';
  const flight = useChosenFlight(tripType, voyageType);
  const [fare] = isReturn ? brands.backBrand : brands.goBrand;
  const cabins = useCabins(
    loaded,
    flight
      ? {
          shoppingKey,
          flightInfoKey: flight.flightInfoKey,
          flightNo: flight.flightNo,
          cabinClass: fare?.cabinClass,
          pricePointUUID,
        }
      : undefined,
  );
  const [chosen, setChosen] = useState<SeatMapSeat[]>([]);
  // Some may have been taken meanwhile.
  const seats = keepFreeSeats(chosen, cabins.answer);
  const goOn = useNextStep({ ...choice, tripType, voyageType });

  function toggle(seat: SeatMapSeat) {
    const others = seats.filter(({ seatNo }) => seatNo !== seat.seatNo);
    if (others.length < seats.length) setChosen(others);
    else if (seats.length < MAX_SEATS) setChosen([...seats, seat]);
  }

  const take = useOneTap((taken: SeatMapSeat[]) => {
    updateSeatList(taken, voyageType);
    if (!isTransfer) goOn();
  });

  if (!flight) return <NoFlight trackTitle="Flight Seat Select" />;
  return (
    <PageContainer
      title={formatMessage({ id: 'flights.seat.advanceTitle', defaultMessage: '提前选座' })}
      trackTitle="Flight Seat Select"
      headerStyle={styles.header}
    >
      <TopImgBg source={{ uri: baseBgUrl }} />
      <FormattedMessage
        id="flights.seat.yours"
        defaultMessage="已选座位：{seats}"
        values={{
          seats:
            seats
              .map(({ seatNo }) => seatNo)
              .join(formatMessage({ id: 'flights.seat.separator', defaultMessage: '、' })) ||
            formatMessage({ id: 'flights.seat.none', defaultMessage: '未选' }),
        }}
        accessibilityLiveRegion="polite"
        style={styles.yours}
      />
      <View style={styles.card}>
        <RecordView record={cabins}>
          {models => (
            <ScrollView contentContainerStyle={styles.map}>
              <SeatMap cabins={models} chosen={seats} onPress={toggle} rowHeight={36} seatSize={28} />
            </ScrollView>
          )}
        </RecordView>
      </View>
      <FootBar top={<SeatLegend statuses={['chosen', 'free', 'taken']} />}>
        <Button onPress={() => take([])}>
          {formatMessage({ id: 'flights.seat.skip', defaultMessage: '跳过选座' })}
        </Button>
        <Button type="primary" onPress={() => take(seats)}>
          {formatMessage({ id: 'flights.seat.confirm', defaultMessage: '确定选座' })}
        </Button>
      </FootBar>
    </PageContainer>
  );
}

const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  yours: { text: 'link', paddingHorizontal: 16, paddingVertical: 10 },
  card: {
    flex: 1,
    marginHorizontal: 12,
    borderTopLeftRadius: '$radius_large',
    borderTopRightRadius: '$radius_large',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  map: { paddingHorizontal: 12, paddingVertical: 14 },
});
