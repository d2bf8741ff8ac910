/*
 * Lets the user pick a price tier and seats for one flight, then stores both in the booking and
 * moves on. The answer to the price request becomes a sale through `readSeatSale`, and
 * `useSeatChoice` and `usePanel` both work on that same sale. A press on a seat or a price first
 * changes the choice, and the result decides whether the panel opens or the aircraft scrolls. The
 * page starts as an overview and shows the zoomed map after the first press.
 */
import { useMemo, useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { TopImgBg } from '@/app/shell/top-img-bg';
import { findMiddleSeat } from '@/components/flight/find-seat';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import { SeatMap } from '@/components/flight/seat-map/seat-map';
import { useThemes } from '@/design/themes';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { getPriceSeat } from '@/services/flight/flight';
import type { CabinPriceQuery } from '@/services/types/flight/search';
import type { SeatMapSeat, SeatPriceTier } from '@/services/types/flight/seats';
import { errorModal } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { NoFlight } from '../no-flight';
import { tripParams } from '../trip-params';
import { useChosenFlight, useNextStep } from '../use-chosen-flight';
import { Aircraft } from './aircraft';
import { BackBtn } from './back-btn';
import { BottomModal } from './bottom-modal';
import { CabinList } from './cabin-list';
import { Overview } from './overview';
import { isWithoutSeats, readSeatSale, SEAT_SIZE, tierOfSeat } from './seat-sale';
import { usePanel } from './use-panel';
import { useSeatChoice } from './use-seat-choice';

/**
 * Only `resultData` is passed on, and a failed request rejects through to `useRecord`.
 */
const getSeatPrices = async (query: CabinPriceQuery) => (await getPriceSeat(query)).resultData;

/**
 * Both components below read the route with this one description, so a parameter added here
 * reaches both.
 */
export const params = {
  ...tripParams,
  shoppingKey: text,
  flightInfoKey: text,
  flightNo: text,
  cabinClass: text,
};

/** Chooses a price and seats on a map of the aircraft, for flights sold by seat. */
export default function PriceSeat() {
  // The booking is read outside the provider because the provider needs it before `PricedSeats`
  // can use the flight context.
  const { booking } = useRouteParams(params);
  return (
    <FlightProvider booking={booking}>
      <PricedSeats />
    </FlightProvider>
  );
}

function PricedSeats() {
  const { formatMessage } = useIntl();
  const { baseBgUrl } = useThemes();
  const { updateBrands, updateSeatList, onePriceSeats } = useFlightBooking();
  // Without parameters the trip counts as one-way and the flight as outbound. `flightInfoKey` and
  // `flightNo` are taken out of `choice`, so they aren't among the parameters given to the next
  // step.
  const { tripType = 'OW', voyageType = 'go', flightInfoKey, flightNo, ...choice } = useRouteParams(params);
  const { shoppingKey, cabinClass } = choice;
  const flight = useChosenFlight(tripType, voyageType);
  // Without a chosen flight there is no query, and the page ends in `NoFlight` below.
  const record = useRecord(getSeatPrices, flight ? { shoppingKey, flightInfoKey, flightNo } : undefined);
  // `readSeatSale` builds new cabins, rows and tiers on each call. The memo keeps them the same
  // objects until the answer or the cabin class changes.
  const sale = useMemo(() => readSeatSale(record.answer, cabinClass), [record.answer, cabinClass]);
  const { tiers, cabins, rowHeight } = sale;
  const { tier, selectIndex, selectedSeatList, lastSelectedSeat, chooseSeat, chooseTier } =
    useSeatChoice(sale);
  const goOn = useNextStep({ ...choice, tripType, voyageType });

  // Only ever set to true, so closing the panel doesn't bring the overview back.
  const [isZoomed, setZoomed] = useState(false);
  const rows = cabins.flatMap(({ rowInfo = [] }) => rowInfo);
  const { isOpen, open, scrollTo, showRow, aircraft } = usePanel(sale);

  // Scrolls to the first row in which `findMiddleSeat` finds a seat. It chooses neither a seat nor
  // a price.
  function zoomIn() {
    setZoomed(true);
    open();
    const row = rows.find(findMiddleSeat);
    if (row) scrollTo(row);
  }

  // When the limit of seats is reached, `chooseSeat` returns false and the panel stays as it is.
  // The row is found by object identity, so `seat` must come from the current `cabins`.
  function onSeat(seat: SeatMapSeat) {
    if (chooseSeat(seat)) showRow(rows.find(({ seats }) => seats?.includes(seat)));
  }

  // A tier without a choice of seats has no row, and `scrollTo(undefined)` then goes to the end of
  // the cabins, where the notice appears. For any other tier without a row the page stays where it
  // is.
  function onSelect(next: SeatPriceTier) {
    const row = chooseTier(next);
    if (row || isWithoutSeats(next)) scrollTo(row);
  }

  // Seats and tier are stored before the counts are compared, so they are in the booking even when
  // the message appears. With two outbound seats and one on the return flight, the message names
  // the count 2 and the user stays here.
  const onConfirm = useOneTap(() => {
    if (!tier) return;
    updateSeatList(selectedSeatList, voyageType);
    updateBrands(tier, voyageType);
    const count = onePriceSeats.goSeatList.length;
    if (tripType === 'OW' || voyageType === 'go' || count === selectedSeatList.length) return goOn();
    errorModal(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage(
        { id: 'flights.seat.sameCount', defaultMessage: '去程选择了{count}座位，请您两段选择相同的座位数' },
        { count },
      ),
    );
  });

  // Two tiers can sell the same seats, for example at 500 and 600. The chosen tier comes first, so
  // a user who chose 600 sees 600. The fallback serves a tag that is still showing after a tier
  // with another `seatSaleRule` was chosen.
  function priceTag(seat: SeatMapSeat) {
    const sold = seat.seatSaleRule === tier?.seatSaleRule ? tier : tiers[tierOfSeat(tiers, seat)];
    return {
      seatNo: seat.seatNo,
      price: `${formatMessage({ id: 'flights.price.sign', defaultMessage: '￥' })}${sold?.price}`,
      name: sold?.cabinClassTitle,
      color: sold?.color,
    };
  }

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!flight) return <NoFlight trackTitle="Price Seat" />;
  return (
    <PageContainer trackTitle="Price Seat" forceInset={{ bottom: 'never' }}>
      <TopImgBg source={{ uri: baseBgUrl }} />
      <Aircraft
        {...aircraft}
        isZoomed={isZoomed}
        labels={<CabinList cabinList={cabins} lowPrice={sale.lowPrice} rowHeight={rowHeight} />}
      >
        <SeatMap
          cabins={cabins}
          chosen={selectedSeatList}
          onPress={onSeat}
          colors={sale.colors}
          prices={sale.prices}
          tag={lastSelectedSeat && priceTag(lastSelectedSeat)}
          rowHeight={rowHeight}
          seatSize={SEAT_SIZE}
        />
        {isOpen && isWithoutSeats(tier) ? (
          <FormattedMessage
            id="flights.seat.firstTier"
            defaultMessage="第一档产品不支持提前选座，您可以在航班起飞前48小时内到KorvanaAPP、M网、官网进行选座值机，具体是否可办理选座值机服务，以页面显示为准。建议您预订更高档产品，提前选择您满意的座位。"
            style={styles.notice}
          />
        ) : null}
      </Aircraft>
      {isZoomed ? null : <Overview record={record} hasSeats={tiers.length > 0} onPress={zoomIn} />}
      <BottomModal
        visible={isOpen}
        seatPrices={tiers}
        selectIndex={selectIndex}
        selectedSeatList={selectedSeatList}
        onSelect={onSelect}
        onConfirm={onConfirm}
      />
      <BackBtn />
      <Loading toast visible={record.loading} />
    </PageContainer>
  );
}

const styles = createStyle({
  notice: { text: 'hint', marginTop: 12, textAlign: 'center' },
});
