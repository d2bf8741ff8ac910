import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFlightBooking } from '@/components/flight/flight-context';
import type { SavedPeople } from '@/components/travellers/use-saved-people';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useFrontCheck, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import { checkPrice, getSaleRule } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { SaleRule, TicketType, TripType } from '@/services/types/flight/search';
import { errorModal } from '@/utils/dialogs';
import { useAgreement } from '@/utils/hooks/use-agreement';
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
  /** The user declined the free meal. */
  refusemeal: boolean;
  people: SavedPeople;
  /** Called with the part of the form that lacks something. */
  onMissing: (place: Place) => void;
}

interface BookTicket extends FilledForm {
  /** Undefined if a fare has no price for one of the passengers. */
  totalPrice?: number;
  /** Shows the notices, and resolves to whether the user continues. */
  checkProtocol: () => Promise<boolean>;
}

/** Validates the order form, shows notices and questions, and books. */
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
  const { flightStore, brands, order } = useFlightBooking();
  const rules = useSaleRules(brands.goBrand[0]?.brandCode);
  const booking: FilledBooking = { flightStore, brands, order, tripType, ticketType };
  const hint = formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' });

  /** True only during requests, not while sheets and dialogs are open. */
  const [isBooking, setIsBooking] = useState(false);
  async function whileBooking(task: () => Promise<void>) {
    setIsBooking(true);
    await task().finally(() => setIsBooking(false));
  }
  const send = useSendBooking(booking, totalPrice);
  const openInsurer = useInsurer(request => whileBooking(() => send(request)).catch(ignoreRequestError));

  const renewal = useWaitWhile(people.refetching);
  /** Shows the loading state only if the answer takes longer. */
  async function waitFor<Answer>(asked: Promise<Answer>) {
    const late = setTimeout(() => setIsBooking(true), 150);
    const answer = await asked;
    clearTimeout(late);
    setIsBooking(false);
    return answer;
  }

  const agreement = useAgreement(people.error ? undefined : [order, totalPrice]);

  const submit = useOneTap(async () => {
    agreement.start();
    Keyboard.dismiss();
    const departDate = flightStore.goFlightDetail?.departDate;
    const saleRule = await waitFor(rules());
    // The user may have gone back meanwhile.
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
      // More outbound seats can only be chosen below the screens of the return flight.
      const isBelow = tripType === 'RT' && seatFault.lacksOutbound;
      const changeSeats = () => leave(isBelow ? () => NavigationService.popFrom('FlightList') : undefined);
      if (!(await askAboutSeats(seatFault, changeSeats))) return;
    }
    if (!(await checkProtocol())) return;
    // A passenger may have been changed or removed behind the notice.
    await waitFor(renewal());
    if (!isInFront() || !agreement.holds()) return;
    const request = toBookRequest(booking, { totalPrice, refusemeal });
    await whileBooking(() => (hasInsurance(order) ? openInsurer(request, booking) : send(request)));
  }, 1500);

  const isChecking = usePriceCheck(booking);
  return { submit, isBooking, isChecking };
}

/** Returns whether the back end is still checking the prices of the chosen fares. A toast reports changes. */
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

/** Loads the fare's sale rules in advance, and returns a function that awaits them. */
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

/** Returns a function that resolves once `isGoingOn` is false. */
function useWaitWhile(isGoingOn: boolean) {
  const waiting = useRef<(() => void)[]>([]);
  useEffect(() => {
    if (!isGoingOn) for (const goOn of waiting.current.splice(0)) goOn();
  }, [isGoingOn]);
  return usePersistFn(
    () => new Promise<void>(resolve => (isGoingOn ? waiting.current.push(resolve) : resolve())),
  );
}
