/*
 * Lets the first passenger of a purchase pick a seat in an upgrade cabin and pay for it. The
 * chosen cabin is local state, while the chosen seat is kept in the purchase, through `choose`.
 * Data runs in one direction: the first flight with offers gives the offers, the cabin selects one
 * of them, and that offer determines which seat map is loaded. The map then decides whether the
 * chosen seat still counts, and with it the total and whether the foot can confirm.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { setCount } from '@/components/extras/chosen-extras';
import { ExtrasFoot } from '@/components/extras/extras-foot';
import { keepFreeSeats } from '@/components/flight/find-seat';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { fetchSeatMapUpgrade } from '@/services/flight/flight';
import { ANCL_TYPE, ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { Cabins, NoSeats } from '../cabins';
import { NoTicket } from '../purchase-page';
import { digits } from '../seat-selection/use-seat-map';
import { servedName, useExtrasPurchase } from '../use-extras-purchase';
import { useTitledRoute } from '../use-titled-route';

/** By the cabin codes of upgrades. */
const CABINS: Record<string, MessageDescriptor | undefined> = {
  W: { id: 'tickets.upgrade.premium', defaultMessage: '经济舱' },
  J: { id: 'flights.seat.cabin.C', defaultMessage: '公务舱' },
};

export { params } from '../use-extras-purchase';

/** Sells one passenger a seat in a better cabin, shortly before departure. */
export default function GateUpgrade() {
  const { formatMessage } = useIntl();
  const purchase = useExtrasPurchase(ANCL_TYPE.DJKSC);
  const { order, passengers, offeredOn, choose, confirm, isBooking } = purchase;
  // Undefined when the purchase has no passengers. The hooks below must still run then, so the
  // check for it waits until after them.
  const [passenger] = passengers;
  // Outbound flights are searched before return flights, so a return flight is offered only if no
  // outbound flight has offers.
  const { goJourneys = [], backJourneys = [] } = order;
  const title = useTitledRoute(ORDER_ANCL_PRODUCT_MAP.DJKSC?.() ?? '', order);

  // Flights that were flown have no offers.
  const journey = [...goJourneys, ...backJourneys].find(({ flightNo }) => offeredOn(flightNo).length);
  // Without a matching flight the list is empty, which leaves `offer` undefined and shows the text
  // that no upgrade is available.
  const offers = journey ? offeredOn(journey.flightNo) : [];
  const [cabin, setCabin] = useState<string>();
  // Until a cabin is tapped, or if its offer is gone, the first offer applies. With offers W and J
  // the screen opens on W, and tapping J selects the second one.
  const offer = offers.find(({ cabinCode }) => cabinCode === cabin) ?? offers[0];
  // The parameters exist only once both a flight and a cabin code are known. They include the
  // cabin code, so another cabin asks for another map. The `||` also skips an empty `departDate`,
  // and the slice keeps just the day: "2030-05-01 08:30" becomes "2030-05-01".
  const map = useRecord(
    fetchSeatMapUpgrade,
    journey && offer?.cabinCode
      ? {
          flightNo: journey.flightNo ?? '',
          tktNumber: digits(order.extra?.ticketNo),
          deptAptCode: journey.orgAirport?.airportCode ?? '',
          arvAptCode: journey.dstAirport?.airportCode ?? '',
          flightDate: digits((journey.departDate || journey.departTime)?.slice(0, 10)),
          cabinCode: offer.cabinCode,
        }
      : undefined,
  );
  // Somebody else may have taken the seat meanwhile.
  const [seat] = keepFreeSeats(passenger?.anclProducts ?? [], map.answer?.seatMapInfo?.airModel?.cabinModels);
  const seatNo = seat?.seatNo;
  // The purchase may still hold a seat that the filter above dropped, so its total counts only
  // while a seat is left. A total of 0 also disables the confirm button.
  const total = seat ? purchase.total : 0;

  // This return has to stay below all hooks, because React needs the same hooks in the same order
  // on each render.
  if (!passenger) {
    return (
      <PageContainer title={title}>
        <NoTicket type={ANCL_TYPE.DJKSC} />
      </PageContainer>
    );
  }
  // Each pick starts from an empty list in `setCount`, so a new seat replaces the previous one and
  // the passenger never holds two. The key on `Cabins` remounts it when the cabin changes, so no
  // state of the old map carries over.
  return (
    <PageContainer title={title}>
      <View style={styles.head}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {servedName(passenger)}
          </Text>
          <Text style={styles.seat}>
            {formatMessage(
              { id: 'tickets.upgrade.seat', defaultMessage: '已选座位：{seat}' },
              { seat: seatNo ?? formatMessage({ id: 'tickets.upgrade.noSeat', defaultMessage: '未选' }) },
            )}
          </Text>
        </View>
        <View style={styles.line}>
          <FormattedMessage id="tickets.upgrade.seats" defaultMessage="可选座位" style={styles.label} />
          <View role="radiogroup" style={styles.switch}>
            {offers.map(each => {
              // Comparing by identity works because `offer` is taken from this same `offers` array
              // in the same render.
              const isChosen = each === offer;
              // Cabin codes without an entry in `CABINS` show the product name of the offer
              // instead.
              const label = CABINS[each.cabinCode ?? ''];
              return (
                <PressArea
                  key={each.productCode}
                  hitSlop={8}
                  role="radio"
                  aria-checked={isChosen}
                  // Clears the chosen seat, which is in the other cabin.
                  onPress={() => {
                    choose(passenger, []);
                    setCabin(each.cabinCode);
                  }}
                  style={[styles.option, isChosen && styles.chosen]}
                >
                  <Text style={[styles.optionText, isChosen && styles.chosenText]}>
                    {label ? formatMessage(label) : each.productName}
                  </Text>
                </PressArea>
              );
            })}
          </View>
        </View>
      </View>
      <View style={styles.map}>
        {offer ? (
          <RecordView record={map} empty={<NoSeats />}>
            {({ seatMapInfo }) => (
              <Cabins
                key={offer.cabinCode}
                cabins={seatMapInfo?.airModel?.cabinModels ?? []}
                picked={seatNo ?? ''}
                onPick={picked =>
                  choose(
                    passenger,
                    setCount([], offer, { flightNo: journey?.flightNo, count: 1, seatNo: picked }),
                  )
                }
              />
            )}
          </RecordView>
        ) : (
          <Empty
            emptyLabel={
              <FormattedMessage id="tickets.purchase.noUpgrade" defaultMessage="当前航段暂不提供升舱" />
            }
          />
        )}
      </View>
      <ExtrasFoot
        total={total}
        sumText={formatMessage(
          { id: 'tickets.purchase.sum', defaultMessage: '共{count}人选择，合计： ' },
          { count: seat ? 1 : 0 },
        )}
        disabled={total === 0}
        onConfirm={confirm}
      />
      <Loading toast visible={isBooking} allowGoBack={false} />
    </PageContainer>
  );
}

/**
 * The radius of 12 is half the switch height of 24, which rounds its ends fully. `flex: 1` on the
 * name makes a long one truncate before the seat text, and on the map it takes the height left
 * between head and foot.
 */
const styles = createStyle({
  head: { gap: 12, margin: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { text: 'title', flex: 1, color: '$primaryColor' },
  seat: { text: 'body' },
  label: { text: 'body' },
  switch: { flexDirection: 'row', height: 24, borderRadius: 12, backgroundColor: '$grayBackground' },
  option: { justifyContent: 'center', paddingHorizontal: 12, borderRadius: 12 },
  chosen: { backgroundColor: '$primaryColor' },
  optionText: { text: 'small', lineHeight: 16 },
  chosenText: { color: '$white' },
  map: { flex: 1, marginHorizontal: 12 },
});
