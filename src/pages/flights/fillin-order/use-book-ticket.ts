import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { FillinOrder } from '@/components/flight/booking-records';
import { useFlightBooking } from '@/components/flight/flight-context';
import type { SavedPeople } from '@/components/travellers/use-saved-people';
import { useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { momentOf, now } from '@/platform/china-time';
import { NavigationService, type RouteName, useInFront, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { checkPrice, getSaleRule, ticketBook } from '@/services/flight/flight';
import { getFlightOrderDetail, getFlightOrderItemList } from '@/services/flight/orders';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import type { TicketBookRequest } from '@/services/types/flight/booking';
import type { FlightOrder } from '@/services/types/flight/orders';
import type { SaleRule, TicketType, TripType } from '@/services/types/flight/search';
import { MINUTE } from '@/utils/constants/durations';
import { errorModal } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { renewShown } from '@/utils/hooks/use-renewal';
import { inOrders, sendOnce } from '@/utils/send-once';
import { trackEvent } from '@/utils/tracking/track';
import { askAboutSeats } from './ask-about-seats';
import { type FilledBooking, hasInsurance, isOrderOf, toBookRequest, toFares } from './booking-request';
import { findBookingFault, findSeatFault } from './check-booking';
import type { FareFlags } from './fare-flags';
import type { Place } from './missing';
import { renewPrices } from './renew-prices';
import { useInsurer } from './use-insurer';

/** What is left behind once a trip is booked. */
const BOOKING_SCREENS: RouteName[] = [
  'FlightSearch',
  'FlightList',
  'FlightDetail',
  'FlightSeatSelect',
  'PriceSeat',
  'FillinOrder',
];

/**
 * Whether an order for these flights and passengers, made since then, waits for its money. The phone's clock may be a
 * minute ahead of the back end's.
 */
async function hasArrived(booking: FilledBooking, since: number) {
  const day = booking.flightStore.goFlightDetail?.departDate.slice(0, 10);
  const reqData = { orderStatus: 'BOOKED', startDepDate: day, endDepDate: day };
  const { data } = await getFlightOrderItemList({ pageNo: 1, pageSize: 10, reqData });
  const orders = await Promise.all(data.map(({ orderNo }) => getFlightOrderDetail({ orderNo })));
  const isOlder = ({ itemInfo }: FlightOrder) => momentOf(itemInfo?.createTime) < since - MINUTE;
  // One that nobody can look into may be it: else people would book twice.
  return orders.some(order => !order || (isOrderOf(order, booking) && !isOlder(order)));
}

interface BookTicket {
  tripType: TripType;
  ticketType?: TicketType;
  flags: FareFlags;
  refusemeal: boolean;
  people: SavedPeople;
  /** Nothing while a fare has no price for somebody. */
  totalPrice?: number;
  /** Shows what has to be read, and tells whether the user goes on. */
  checkProtocol: () => Promise<boolean>;
  onMissing: (place: Place) => void;
}

/** Checks a filled-in order and books it: once, whatever is pressed and however late the answers are. */
export function useBookTicket({
  tripType,
  ticketType,
  flags,
  refusemeal,
  people,
  totalPrice,
  checkProtocol,
  onMissing,
}: BookTicket) {
  const { formatMessage } = useIntl();
  const isInFront = useInFront();
  const leave = useLeave();
  const shared = useFlightBooking();
  const { flightStore, brands, order } = shared;
  const rules = useSaleRules(brands.goBrand[0]?.brandCode);
  const booking: FilledBooking = { flightStore, brands, order, tripType, ticketType };
  const shoppingKey = flightStore.flightList?.shoppingKey;
  const hint = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  /** Tells why the back end refused. What costs something else by now is booked at its new price by the next press. */
  async function explain(reason: string) {
    // Somebody may have been removed on another phone.
    renewShown();
    const total = await quietly(() => renewPrices(shared, { tripType, ticketType, shoppingKey })).catch(
      ignoreRequestError,
    );
    const change =
      total && totalPrice && total !== totalPrice
        ? formatMessage(
            {
              id: 'flights.book.newTotal',
              defaultMessage: '总价由{before}变为{now}，再次点击“预订”即按新价格预订。',
            },
            { before: yuan(totalPrice), now: yuan(total) },
          )
        : '';
    errorModal(hint, [reason, change].filter(Boolean).join('\n'));
  }

  async function book(request: TicketBookRequest) {
    const sentAt = now();
    const { resultData } = await sendOnce(
      () => ticketBook(request),
      { ...inOrders('flight', BOOKING_SCREENS), hasArrived: () => hasArrived(booking, sentAt) },
      { outcomeOf: reply => reply.resultData?.orderNo, tell: explain },
    );
    const { orderNo, itemId, payValidityTime, totalPrice: price } = resultData ?? {};
    const { passengers = [] } = order;
    trackEvent({
      eventId: 'TICKET_CREATE_ORDER',
      args: {
        passenger_num: passengers.length,
        passenger_ids: passengers.map(({ id }) => id).join(','),
        item_id: itemId,
        tripType,
        trade_id: orderNo,
        total_amount: price,
        shoppingKey,
      },
    });
    const params = { orderNo, tripType, payValidityTime, totalPrice: price, itemId, from: 'fillinOrder' };
    // Also for people who went back meanwhile, as a browser allows: if they don't see the order, they book again.
    NavigationService.replaceFlow(BOOKING_SCREENS, 'ConfirmOrder', params);
  }

  /** Sheets and dialogs are open in between, so only the requests show that something is on its way. */
  const [isBooking, setIsBooking] = useState(false);
  async function whileBooking(task: () => Promise<void>) {
    setIsBooking(true);
    await task().finally(() => setIsBooking(false));
  }
  const openInsurer = useInsurer(request => whileBooking(() => book(request)).catch(ignoreRequestError));

  const renewal = useEnd(people.renewing);
  /** What is asked for is there in time for almost everybody: only a wait is worth showing. */
  async function waitFor<Answer>(asked: Promise<Answer>) {
    const late = setTimeout(() => setIsBooking(true), 150);
    const answer = await asked;
    clearTimeout(late);
    setIsBooking(false);
    return answer;
  }

  /** Whether the order that was read is still the one to book, as far as anybody knows. */
  const stands = usePersistFn((read: FillinOrder) => shared.getBooking().order === read && !people.error);

  const submit = useOneTap(async () => {
    Keyboard.dismiss();
    const departDate = flightStore.goFlightDetail?.departDate;
    const saleRule = await waitFor(rules());
    // Whoever has gone back meanwhile isn't asked anything.
    if (!isInFront()) return;
    const fault = findBookingFault({ order, flags, departDate, rules: saleRule });
    if (fault || totalPrice === undefined) {
      onMissing(fault?.place ?? 'people');
      errorModal(
        hint,
        fault?.text ??
          formatMessage({
            id: 'flights.book.noPrice',
            defaultMessage: '所选票价不适用于部分乘机人，请调整乘机人或重新选择票价',
          }),
      );
      return;
    }
    const seatFault = findSeatFault(order);
    if (seatFault) {
      onMissing('seats');
      if (!(await askAboutSeats(seatFault, leave))) return;
    }
    if (!(await checkProtocol())) return;
    // Whoever comes back to the notice later may find another order below it, and looks at that first.
    await waitFor(renewal());
    if (!navigation.isFocused() || !stands(order)) return;
    const request = toBookRequest(booking, { totalPrice, refusemeal });
    await whileBooking(() => (hasInsurance(order) ? openInsurer(request, booking) : book(request)));
  });

  const isChecking = usePriceCheck(booking);
  return { submit, isBooking, isChecking };
}

/**
 * Has the back end look whether the chosen fares still cost what they did, and tells while it does. A failure is
 * told by the client.
 */
function usePriceCheck(booking: FilledBooking) {
  const [isChecking, setIsChecking] = useState(false);
  const shoppingKey = booking.flightStore.flightList?.shoppingKey;
  const fares = JSON.stringify(toFares(booking));
  useEffect(() => {
    if (!shoppingKey) return;
    const { goPriceInfo, backPriceInfo } = JSON.parse(fares);
    setIsChecking(true);
    checkPrice({ shoppingKey, goPriceInfo, ...(backPriceInfo && { backPriceInfo }) })
      .catch(ignoreRequestError)
      .finally(() => setIsChecking(false));
  }, [shoppingKey, fares]);
  return isChecking;
}

/** Who may buy the fare. It is asked for at once, and whoever books waits for the answer. */
function useSaleRules(brandCode?: string) {
  const answer = useRef<Promise<SaleRule>>(Promise.resolve({}));
  useEffect(() => {
    if (!brandCode) return;
    answer.current = getSaleRule(brandCode).then(
      ({ resultData }) => resultData ?? {},
      () => ({}),
    );
  }, [brandCode]);
  return () => answer.current;
}

/** Waits until something is over that may be going on. */
function useEnd(isGoingOn: boolean) {
  const waiting = useRef<(() => void)[]>([]);
  useEffect(() => {
    if (!isGoingOn) for (const goOn of waiting.current.splice(0)) goOn();
  }, [isGoingOn]);
  return usePersistFn(
    () => new Promise<void>(resolve => (isGoingOn ? waiting.current.push(resolve) : resolve())),
  );
}
