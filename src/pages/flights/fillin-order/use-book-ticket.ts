import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { FillinOrder } from '@/components/flight/booking-records';
import { useFlightBooking } from '@/components/flight/flight-context';
import type { SavedPeople } from '@/components/travellers/use-saved-people';
import { useIntl } from '@/i18n/intl';
import { useFrontCheck, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { checkPrice, getSaleRule } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { SaleRule, TicketType, TripType } from '@/services/types/flight/search';
import { errorModal } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { askAboutSeats } from './ask-about-seats';
import { type FilledBooking, hasInsurance, toBookRequest, toFares } from './booking-request';
import { findBookingFault, findSeatFault } from './check-booking';
import type { FareFlags } from './fare-flags';
import type { Place } from './missing';
import { useInsurer } from './use-insurer';
import { useSendBooking } from './use-send-booking';

export interface FilledForm {
  tripType: TripType;
  ticketType?: TicketType;
  flags: FareFlags;
  /** The free meal was declined. */
  refusemeal: boolean;
  people: SavedPeople;
  /** Called with what a press on the button lacked. */
  onMissing: (place: Place) => void;
}

interface BookTicket extends FilledForm {
  /** Nothing while a fare has no price for somebody. */
  totalPrice?: number;
  /** Shows what has to be read, and tells whether the user goes on. */
  checkProtocol: () => Promise<boolean>;
}

/** Checks a filled-in order, has people read and decide what is left, and books it. */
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
  const isInFront = useFrontCheck();
  const leave = useLeave();
  const { flightStore, brands, order, getBooking } = useFlightBooking();
  const rules = useSaleRules(brands.goBrand[0]?.brandCode);
  const booking: FilledBooking = { flightStore, brands, order, tripType, ticketType };
  const hint = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  /** True only during requests: between them sheets and dialogs are open. */
  const [isBooking, setIsBooking] = useState(false);
  async function whileBooking(task: () => Promise<void>) {
    setIsBooking(true);
    await task().finally(() => setIsBooking(false));
  }
  const send = useSendBooking(booking, totalPrice);
  const openInsurer = useInsurer(request => whileBooking(() => send(request)).catch(ignoreRequestError));

  const renewal = useEnd(people.refetching);
  /** Most answers have come by now. Only a longer wait shows. */
  async function waitFor<Answer>(asked: Promise<Answer>) {
    const late = setTimeout(() => setIsBooking(true), 150);
    const answer = await asked;
    clearTimeout(late);
    setIsBooking(false);
    return answer;
  }

  /** Whether the order is still what it was when the button was pressed. */
  const isUnchanged = usePersistFn((pressed: FillinOrder) => getBooking().order === pressed && !people.error);

  const submit = useOneTap(async () => {
    Keyboard.dismiss();
    const departDate = flightStore.goFlightDetail?.departDate;
    const saleRule = await waitFor(rules());
    // People may have gone back meanwhile.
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
    // A passenger may have been corrected or removed behind the notice. People see that before they book.
    await waitFor(renewal());
    if (!isInFront() || !isUnchanged(order)) return;
    const request = toBookRequest(booking, { totalPrice, refusemeal });
    await whileBooking(() => (hasInsurance(order) ? openInsurer(request, booking) : send(request)));
  });

  const isChecking = usePriceCheck(booking);
  return { submit, isBooking, isChecking };
}

/** Has the back end check the prices of the chosen fares. True while it does. If they have changed, a toast says so. */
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

/** Who may buy the fare: asked for at once, and awaited when people book. */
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

/** Gives a function that waits until `isGoingOn` is false. */
function useEnd(isGoingOn: boolean) {
  const waiting = useRef<(() => void)[]>([]);
  useEffect(() => {
    if (!isGoingOn) for (const goOn of waiting.current.splice(0)) goOn();
  }, [isGoingOn]);
  return usePersistFn(
    () => new Promise<void>(resolve => (isGoingOn ? waiting.current.push(resolve) : resolve())),
  );
}
