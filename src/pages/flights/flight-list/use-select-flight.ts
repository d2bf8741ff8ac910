import { useEffect, useState } from 'react';
import { useFlightBooking } from '@/components/flight/flight-context';
import { checkBackFlight } from '@/components/flight/flight-dates';
import { confirmShortStay } from '@/components/flight/short-stay';
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type Routes, useLeave } from '@/platform/navigation';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { getHas58Coupon } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';
import type { FlightJourney } from '@/services/types/flight/search';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { useListParams } from './use-list-params';

/** Returns whether fares show the price with a member's coupon. */
export function useCouponPrice() {
  const [showCouponPrice, setShowCouponPrice] = useState(true);
  useEffect(() => {
    getHas58Coupon()
      .then(hasCoupon => setShowCouponPrice(emptyToUndefined(hasCoupon) ?? false))
      .catch(ignoreRequestError);
  }, []);
  return showCouponPrice;
}

/** Returns the press handler for a flight. It asks first if a return flight leaves soon after the landing. */
export function useSelectFlight(open: (journey: FlightJourney) => Promise<unknown>) {
  const { flightStore } = useFlightBooking();
  const { voyageType } = useListParams();
  return useOneTap(async (journey: FlightJourney) => {
    const outbound = voyageType === 'back' && flightStore.goFlightDetail;
    if (outbound && checkBackFlight(outbound, journey) && !(await confirmShortStay())) return;
    await open(journey);
  }, 500);
}

/**
 * Returns a function that opens the next screen with a flight, unless the user has gone back meanwhile.
 * `true` stands for the flight that is already stored.
 */
export function useOpenFlight() {
  const { updateFlightDetail, getBooking } = useFlightBooking();
  const leave = useLeave();
  const params = useListParams();
  return <Screen extends 'FlightDetail' | 'PriceSeat'>(
    flight: boolean | FlightJourney,
    screen: Screen,
    more: Routes[Screen],
  ) =>
    leave(() => {
      if (!flight) {
        Toast.info(translate('flights.list.notOnSale', '该航班暂不可售，请选择其他航班'));
        return;
      }
      if (flight !== true) updateFlightDetail(flight, params.voyageType);
      const next = { ...params, ...more, booking: getBooking() };
      NavigationService.push<'FlightDetail' | 'PriceSeat'>(screen, next);
    });
}
