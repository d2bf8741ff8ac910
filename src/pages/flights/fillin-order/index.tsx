/*
 * Shows the order form for a booking handed over by the route, or takes the insurer's code back to
 * a form that is already waiting. With neither a booking nor a code, the page shows NoFlight.
 * Order holds the state its parts share: the fare flags, the saved people, the declined meal and
 * the part last found missing. FooterSection reports that part through onMissing, and the
 * MissingMark wrappers read it from FormContext to outline it and scroll to it.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { type ScrollView as ScrollHandle, View } from 'react-native';
import { sendChoice } from '@/app/shell/choice';
import { loadFailureText } from '@/app/shell/load-failed';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import type { Booking, FillinOrder as FilledOrder } from '@/components/flight/booking-records';
import { FlightProvider, useFlightBooking } from '@/components/flight/flight-context';
import { FlightInfo } from '@/components/flight/flight-info/flight-info';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Row, Section } from '@/components/page/section';
import { PassengerAdd } from '@/components/travellers/passenger-add';
import { useSavedPeople } from '@/components/travellers/use-saved-people';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService, useFocus } from '@/platform/navigation';
import { quietly } from '@/services/quietly';
import { RequestError } from '@/services/request-error';
import type { ExtraType } from '@/services/types/codes';
import type { AnclProduct } from '@/services/types/flight/ancillaries';
import { ANCL_TYPE } from '@/utils/constants/ancillaries';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { createStyle, themes } from '@/utils/theme';
import { NoFlight } from '../no-flight';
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
import { FormContext, MissingMark, type Place } from './missing';

/**
 * The page is entered in two ways: with a booking to fill in, or from the insurer with a code and
 * a state.
 */
export const params = {
  tripType: oneOf('OW', 'RT'),
  ticketType: searchParams.ticketType,
  shoppingKey: text,
  booking: handedOver<Booking>(),
  /** Added by the insurer's page. `state` is the id of the choice that waits for it. */
  code: text,
  state: text,
};

/** The order form: passengers, extras and the booking itself. */
export default function FillinOrder() {
  // A booking takes precedence, so a code counts only when there is none.
  const { booking, code } = useRouteParams(params);
  if (!booking) return code ? <InsurerReturn code={code} /> : <NoFlight trackTitle={TRACK_TITLE} />;
  return (
    <FlightProvider booking={booking}>
      <Order />
    </FlightProvider>
  );
}

/**
 * Handles the return from the insurer's page: passes the code to the waiting order form, or opens the search.
 */
function InsurerReturn({ code }: { code: string }) {
  const { state = '' } = useRouteParams(params);
  useFocus(() => {
    // If sendChoice finds no form waiting for this id, there is nothing to go back to, so the user
    // starts again at the search.
    if (!sendChoice({ id: state }, code)) return NavigationService.returnTo('FlightSearch');
    // The insurer's web page lies between this page and the order form. It has to leave the stack
    // before the pop, or the pop would land on it.
    NavigationService.dropFromStack(['WebPage']);
    NavigationService.pop();
  });
  // Stays empty, as the focus handler navigates away in either case.
  return <PageContainer trackTitle={TRACK_TITLE} />;
}

/**
 * Not translated, unlike the visible title, so tracking gets the same name in each language.
 */
const TRACK_TITLE = '填写订单';
const { CS, XL, XLJS, XCDJS } = ANCL_TYPE;

/**
 * A component of its own because useFlightBooking has to be called below the FlightProvider that
 * FillinOrder renders.
 */
function Order() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { tripType = 'OW', ticketType, shoppingKey } = useRouteParams(params);
  const { flightStore, brands, ancilInfo, order, updatePassengers, updateContact, fetchAcilList } =
    useFlightBooking();
  const [refusemeal, setRefusemeal] = useState(false);
  const flags = getFareFlags(flightStore, brands, ticketType);
  const { goFlightDetail, backFlightDetail } = flightStore;
  // A trip without a return flight, or a flight without a date, adds nothing to the list: a
  // one-way trip passes one date, a round trip two.
  const people = useSavedPeople({
    handleDate: [goFlightDetail, backFlightDetail].flatMap(journey => journey?.departDate ?? []),
  });

  // Set while the last load of the extras has failed. It adds a row with a retry button and does
  // not block the booking.
  const [extrasFailure, setExtrasFailure] = useState<RequestError>();
  // The effect below depends on this function, so its identity has to stay stable between renders,
  // or the extras would load again and again.
  const loadExtras = useOneTap(async () => {
    try {
      // The key from the route wins, and the one from the flight list fills in when the route has
      // none.
      await quietly(() => fetchAcilList(tripType, shoppingKey ?? flightStore.flightList?.shoppingKey));
      setExtrasFailure(undefined);
    } catch (error) {
      // Only failed requests become a retry row. Other errors are rethrown, so that a programming
      // mistake does not pass for a loading problem.
      if (!(error instanceof RequestError)) throw error;
      setExtrasFailure(error);
    }
  });
  useEffect(() => {
    loadExtras();
  }, [loadExtras]);

  // MissingMark measures its position within the content and scrolls to that offset. This works
  // because the content view is the direct child of the scroll view and starts at its top.
  const scroll = useRef<ScrollHandle>(null);
  const content = useRef<View>(null);
  // The missing part stays marked until the order changes.
  const [found, setFound] = useState<{ place: Place; order: FilledOrder }>();
  // Orders are compared by identity, so an update that creates a new order object removes the mark
  // without an effect. Each failed submit stores a new object, so finding the same place missing
  // twice in a row scrolls to it again.
  const missing = found?.order === order ? found : undefined;
  // MissingMark's effect depends on this object. Without the memo each render would scroll the
  // user back to the marked part.
  const form = useMemo(() => ({ missing, scroll, content }), [missing]);

  const title = formatMessage({ id: 'flights.book.title', defaultMessage: '填写订单' });
  // True if at least one product has one of the given types. A missing product list counts as
  // empty.
  const isOffered = (products: AnclProduct[] = [], ...types: ExtraType[]) =>
    types.some(type => products.some(({ productType }) => productType === type));
  // Two of the types are looked up per flight, the other two among the products of the whole
  // order. If none is offered, the section is left out together with its delivery and address
  // marks.
  const hasExtras =
    ancilInfo.flightProducts.some(({ anclProducts }) => isOffered(anclProducts, CS, XL)) ||
    isOffered(ancilInfo.orderProducts, XLJS, XCDJS);
  return (
    <PageContainer title={title} trackTitle={TRACK_TITLE}>
      <FormContext value={form}>
        <ScrollView ref={scroll}>
          <View ref={content} style={styles.content}>
            {flags.isDQ ? (
              <View style={styles.notice}>
                <Icon type="message" size={16} color={themes.$red} />
                <FormattedMessage
                  id="flights.book.parentNotice"
                  defaultMessage="该航班为Dastrel实际承运航班，请到Dastrel公司柜台办理值机。他航互售航班以实际承运航空公司要求为准，具体可参见Dastrel公司官网。不支持Korvana会员各项权益的累积与使用。"
                  style={styles.noticeText}
                />
              </View>
            ) : null}
            <FlightInfo flightStore={flightStore} brands={brands} tripType={tripType} />
            <MissingMark place="people">
              <PassengerAdd
                {...flags}
                people={people}
                selectedPassengerList={order.passengers}
                handleChangePassenger={updatePassengers}
                selectedContact={order.contact}
                handleChangeContact={updateContact}
              />
            </MissingMark>
            {flags.isMilitaryPoliceDisabled ? (
              <MissingMark place="certificate">
                <MilitaryPoliceDisabled />
              </MissingMark>
            ) : null}
            <SeatSelect />
            {flags.isStandby ? null : <TravelInsuranceCard />}
            {hasExtras ? (
              <Section
                isList
                title={formatMessage({ id: 'flights.price.services', defaultMessage: '附加服务' })}
              >
                <FreeMealItem refusemeal={refusemeal} onChange={setRefusemeal} />
                <MealItem />
                <CheckedBaggageItem />
                <MissingMark place="delivery">
                  <BaggageDeliveryItem />
                </MissingMark>
                <MissingMark place="address">
                  <MailItinerary />
                </MissingMark>
              </Section>
            ) : null}
            {extrasFailure ? (
              <Section isList>
                <Row
                  label={formatMessage({ id: 'flights.price.services', defaultMessage: '附加服务' })}
                  note={loadFailureText(extrasFailure)}
                  value={
                    <Button size="small" capsule onPress={loadExtras} style={styles.again}>
                      {formatMessage({ id: 'app.retry', defaultMessage: '重试' })}
                    </Button>
                  }
                />
              </Section>
            ) : null}
          </View>
        </ScrollView>
      </FormContext>
      <FooterSection
        tripType={tripType}
        ticketType={ticketType}
        flags={flags}
        refusemeal={refusemeal}
        people={people}
        onMissing={place => setFound({ place, order })}
      />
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
    backgroundColor: '$redBackground',
  },
  noticeText: { text: 'small', flex: 1, color: '$red' },
  again: { minWidth: 64 },
});
