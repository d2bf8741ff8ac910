import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { tellChoice } from '@/app/shell/choice';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import type { Booking } from '@/components/flight/booking-records';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import { FlightInfo } from '@/components/flight/flight-info/flight-info';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { PassengerAdd } from '@/components/travellers/passenger-add';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { NavigationService, useFocus } from '@/platform/navigation';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { createStyle } from '@/utils/theme';
import { searchParams } from '../trip-params';
import { BaggageDeliveryItem } from './extras/baggage-delivery-item';
import { CheckedBaggageItem } from './extras/checked-baggage-item';
import { FreeMealItem } from './extras/free-meal-item';
import { MailItinerary } from './extras/mail-itinerary';
import { MealItem } from './extras/meal-item';
import { MilitaryPoliceDisabled } from './extras/military-police-disabled';
import { SeatSelect } from './extras/seat-select';
import { TravelInsuranceCard } from './extras/travel-insurance-card';
import { getFareFlags } from './fare-flags';
import { FooterSection } from './footer-section';

export const params = {
  tripType: oneOf('OW', 'RT'),
  ticketType: searchParams.ticketType,
  shoppingKey: text,
  booking: handedOver<Booking>(),
  /** With the insurer's code comes back who has asked for it. */
  code: text,
  state: text,
};

/** Names who flies on the chosen flights, offers what can be bought with them, and books. */
export default function FillinOrder() {
  const { booking } = useRouteParams(params);
  return booking ? (
    <FlightProvider booking={booking}>
      <Order />
    </FlightProvider>
  ) : (
    <WithoutBooking />
  );
}

/** The insurer's page leads here with its code: then back to the order that waits for it, else to the search. */
function WithoutBooking() {
  const { code, state = '' } = useRouteParams(params);
  useFocus(() => {
    if (!code || !tellChoice({ id: state }, code)) return NavigationService.returnTo('FlightSearch');
    NavigationService.dropFromStack(['WebPage']);
    NavigationService.pop();
  });
  return <PageContainer trackTitle={TRACK_TITLE} />;
}

const TRACK_TITLE = '填写订单';
const { CS, XL, XLJS, XCDJS } = ANCL_TYPE;

function Order() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { tripType = 'OW', ticketType, shoppingKey } = useRouteParams(params);
  const { flightStore, brands, ancilInfo, order, updatePassengers, updateContact, fetchAcilList } =
    useFlightBooking();
  const [refusemeal, setRefusemeal] = useState(false);
  const flags = getFareFlags(flightStore, brands, ticketType);
  const { goFlightDetail, backFlightDetail } = flightStore;

  const loadExtras = useEffectEvent(() => {
    fetchAcilList(tripType, shoppingKey ?? flightStore.flightList?.shoppingKey).catch(ignoreRequestError);
  });
  useEffect(() => loadExtras(), []);

  const title = formatMessage({ id: 'flights.book.title', defaultMessage: '填写订单' });
  const isOffered = (products: { productType?: string }[] = [], ...types: string[]) =>
    products.some(({ productType = '' }) => types.includes(productType));
  const hasExtras =
    ancilInfo.flightProducts.some(({ anclProducts }) => isOffered(anclProducts, CS, XL)) ||
    isOffered(ancilInfo.orderProducts, XLJS, XCDJS);
  return (
    <PageContainer title={title}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {flags.isDQ ? (
          <View style={styles.notice}>
            <Icon type="message" size={16} color="#DF3409" />
            <FormattedMessage
              id="flights.book.parentNotice"
              defaultMessage="该航班为Dastrel实际承运航班，请到Dastrel公司柜台办理值机。他航互售航班以实际承运航空公司要求为准，具体可参见Dastrel公司官网。不支持Korvana会员各项权益的累积与使用。"
              style={styles.noticeText}
            />
          </View>
        ) : null}
        <FlightInfo flightStore={flightStore} brands={brands} tripType={tripType} />
        <PassengerAdd
          {...flags}
          selectedPassengerList={order.passengers}
          handleChangePassenger={updatePassengers}
          selectedContact={order.contact}
          handleChangeContact={updateContact}
          flyDateList={[goFlightDetail, backFlightDetail].flatMap(journey => journey?.departDate ?? [])}
        />
        {flags.isMilitaryPoliceDisabled ? <MilitaryPoliceDisabled /> : null}
        <SeatSelect />
        {flags.isStandby ? null : <TravelInsuranceCard />}
        {hasExtras ? (
          <View style={styles.block}>
            <FormattedMessage
              id="flights.price.services"
              defaultMessage="附加服务"
              style={styles.blockTitle}
            />
            <FreeMealItem refusemeal={refusemeal} onChange={setRefusemeal} />
            <MealItem />
            <CheckedBaggageItem />
            <BaggageDeliveryItem />
            <MailItinerary />
          </View>
        ) : null}
      </ScrollView>
      <FooterSection tripType={tripType} ticketType={ticketType} flags={flags} refusemeal={refusemeal} />
    </PageContainer>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12 },
  notice: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '#FCEBE7',
  },
  noticeText: { flex: 1, color: '#B3300D', fontSize: 12, lineHeight: 18 },
  block: { padding: 12, borderRadius: '$radius_common', backgroundColor: '$white' },
  blockTitle: { color: '$colorText', fontSize: 14, fontWeight: '500', lineHeight: 20 },
});
