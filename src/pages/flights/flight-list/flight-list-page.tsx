import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { useFlightBooking } from '@/components/flight/flight-context';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { getPriceSeat } from '@/services/flight/flight';
import type { CabinClass, FlightDetailQuery, FlightJourney } from '@/services/types/flight/search';
import { HOTEL_FARE_CODE } from '@/utils/constants/fares';
import { createStyle } from '@/utils/theme';
import { CABINS } from '../cabins';
import { FlightListContent } from './flight-list-content';
import { ListFrame, useNewSearch } from './list-frame';
import { useListParams } from './use-list-params';
import { useCouponPrice, useOpenFlight, useSelectFlight } from './use-select-flight';

/** The flight list of special searches, with a choice of cabin class. */
export function FlightListPage() {
  const { formatMessage } = useIntl();
  const { getOrFetch } = useCommonData();
  const booking = useFlightBooking();
  const { voyageType, promoCode } = useListParams();
  const showCouponPrice = useCouponPrice();
  const search = useNewSearch();
  const openFlight = useOpenFlight();
  const { flightList, queryParams } = booking.flightStore;
  const cabinClass = queryParams?.cabinClass;
  const next = { shoppingKey: flightList?.shoppingKey, cabinClass };

  const onSelectFlight = useSelectFlight(async journey => {
    const { flightInfoKey, lowCabinClass } = journey;
    const connection = { ...next, flightInfoKey, showCouponPrice };
    // Without a selected cabin, the list shows the lowest price of all cabins.
    const query = { ...connection, cabinClass: cabinClass ?? lowCabinClass };
    if (journey.moreFlights?.length) {
      openFlight(await booking.fetchTransferFlightDetail(connection, voyageType), 'FlightDetail', next);
    } else if (journey.onePrice) {
      await openSeatPriced(journey, query);
    } else {
      const promoCodes = [promoCode ?? ''];
      const isStored = await booking.fetchFlightDetail({ ...query, promoCodes }, voyageType);
      openFlight(isStored, 'FlightDetail', next);
    }
  });

  /**
   * PLUS members, and users who bought a hotel with the outbound flight, have fares beside the seat prices.
   */
  async function openSeatPriced(journey: FlightJourney, query: FlightDetailQuery) {
    const { vip, flightInfoKey, flightNo, closeOnePrice, lowCabinClass = 'Y' } = journey;
    const [outboundFare] = voyageType === 'back' ? booking.brands.goBrand : [];
    const goPricePointUUID = outboundFare?.pricePointUUID;
    const member = vip ? await getOrFetch('memberInfo') : {};
    if (!member) return;
    const isPlusMember = !!member.plusMemberRecordList?.length;

    if (isPlusMember || HOTEL_FARE_CODE.includes(outboundFare?.promoCode ?? '')) {
      const promoCodes = promoCode ? [promoCode] : [];
      const isStored = await booking
        .fetchFlightDetail({ ...query, vip, goPricePointUUID, promoCodes }, voyageType)
        .catch(() => false);
      if (isStored) return openFlight(true, 'FlightDetail', { ...next, vip });
    }
    if (!closeOnePrice) return openFlight(journey, 'PriceSeat', { ...next, flightInfoKey, flightNo });

    booking.setLoading(true);
    try {
      // Otherwise seats of all cabins would be listed under the first cabin.
      const cabin = cabinClass ?? lowCabinClass;
      const { resultData } = await getPriceSeat({
        ...next,
        flightInfoKey,
        flightNo,
        onlyPrice: true,
        cabinClass: cabin,
        goPricePointUUID,
      });
      const brands = resultData?.seatPrices ?? [];
      openFlight({ ...journey, cabinClass: cabin, brands }, 'FlightDetail', next);
    } finally {
      booking.setLoading(false);
    }
  }

  function chooseCabin(value: CabinClass) {
    if (voyageType === 'go') search({ cabinClass: value });
    else
      Toast.info(formatMessage({ id: 'flights.list.oneCabin', defaultMessage: '暂不支持往返选择不同舱等' }));
  }

  return (
    <ListFrame
      onDay={depDate => search({ depDate })}
      header={
        <View role="radiogroup" style={styles.chipsWrapper}>
          {CABINS.map(({ value, name }, index) => (
            <Fragment key={value}>
              {index > 0 ? <View style={styles.vLine} /> : null}
              <PressArea
                role="radio"
                aria-checked={value === cabinClass}
                onPress={() => chooseCabin(value)}
                style={[styles.chips, value === cabinClass && styles.activeChips]}
              >
                <Text
                  numberOfLines={1}
                  maxFontSizeMultiplier={1.1}
                  style={[
                    styles.chipsText,
                    formatMessage(name).length > 10 && styles.longText,
                    value === cabinClass && styles.activeChipsText,
                  ]}
                >
                  {formatMessage(name)}
                </Text>
              </PressArea>
            </Fragment>
          ))}
        </View>
      }
    >
      <FlightListContent voyageType={voyageType} onSelectFlight={onSelectFlight} />
    </ListFrame>
  );
}

const styles = createStyle({
  chipsWrapper: {
    flexDirection: 'row',
    height: 28,
    marginHorizontal: 12,
    marginTop: 8,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: '$primaryColorRed',
    borderRadius: '$radius_common',
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  chips: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  activeChips: { backgroundColor: '$primaryColorRed' },
  chipsText: { text: 'body', color: '$primaryColorRed' },
  longText: { size: 'small' },
  activeChipsText: { color: '$white', fontWeight: '600' },
  vLine: { width: 1, backgroundColor: '$primaryColorRed' },
});
