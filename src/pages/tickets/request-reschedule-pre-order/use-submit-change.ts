/*
 * Sends the change of flight to the server and opens the screen that follows from the reply. The
 * submission is built at the moment of the press from the order, the passengers, the flight and
 * the fare. It goes out through sendOnce, which also receives a check of whether an earlier
 * attempt has arrived. A reply with a result replaces the reschedule screens, by the checkout if
 * nothing is due and by the cashier otherwise.
 */
import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { justBefore } from '@/platform/china-time';
import { NavigationService, useLeave } from '@/platform/navigation';
import { changeSubmit } from '@/services/flight/changes';
import { canRetry } from '@/services/request-error';
import type { ChangeSubmission } from '@/services/types/flight/changes';
import type { ItemNumber } from '@/services/types/flight/orders';
import type { FlightBrand } from '@/services/types/flight/search';
import { errorModal } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hasNewTicketOrder } from '@/utils/new-orders';
import { inOrders, sendOnce } from '@/utils/send-once';
import { type FlightChange, type NewFlight, RESCHEDULE_SCREENS, toChange } from '../flight-change';
import { haveTicketsChanged } from '../load-order';
import { getChangeTotal } from './change-price';

/** Changes the passengers to the new flight, and opens the payment. */
export function useSubmitChange(
  { order, passengers, shoppingKey }: FlightChange,
  part: Partial<ItemNumber>,
  flight: NewFlight,
  fare: FlightBrand,
) {
  // Hooks can't be called inside the submit callback, so leave is fetched during rendering.
  const leave = useLeave();
  return useSubmit(async () => {
    const { flightInfoKey, flightId } = flight;
    const { pricePointUUID, seatProductCode } = fare;
    const { orderNo, passengerIds, passive } = toChange(order, passengers);
    // The passengers and the priceInfo entries come from the same passengerIds, so they match one
    // to one and share the seat code of the fare.
    const submission: ChangeSubmission = {
      orderNo,
      passengers: passengerIds,
      passive,
      totalPrice: getChangeTotal(fare, passengers),
      flights: [
        {
          shoppingKey,
          flightInfoKey,
          pricePointUUID,
          flightId,
          priceInfo: passengerIds.map(passengerId => ({ passengerId, seatProductCode })),
        },
      ],
    };
    // Must be read before the request goes out. A later moment could fall after the creation of
    // the new order, and the search in hasArrived would miss it.
    const since = justBefore();
    const resultScreen = {
      ...inOrders('flight', RESCHEDULE_SCREENS),
      // The tickets may only change once the new order is paid.
      hasArrived: async () =>
        (await haveTicketsChanged(part, passengers)) || hasNewTicketOrder(since, { orderStatus: 'BOOKED' }),
    };
    // A reply with just a msg counts as a result too, and ends in the toast below. After an error
    // that can be retried the user stays on this screen; after another error, closing the dialog
    // leaves it.
    const { resultData, msg } = await sendOnce(() => changeSubmit(submission), resultScreen, {
      getResult: reply => reply.resultData || reply.msg,
      showError(reason, error) {
        if (canRetry(error)) return Toast.info(reason);
        // The previous screen shows the current fares.
        return errorModal(translate('common.modal.tipTitle', '提示'), reason, () => leave());
      },
    });
    if (!resultData) return Toast.info(msg);
    // What is due comes from the reply, not from the total that was sent. Exactly 0 skips the
    // cashier.
    const { orderNo: newOrder, itemId, totalPrice: amount, payValidityTime } = resultData;
    // Going back must not lead into a submitted change.
    if (amount === 0) {
      const result = { tradeId: newOrder, itemId, free: resultData };
      NavigationService.replaceFlow(RESCHEDULE_SCREENS, 'TktCheckout', result);
    } else {
      const payment = { orderNo: newOrder, itemId, price: { amount, payValidityTime } };
      NavigationService.replaceFlow(RESCHEDULE_SCREENS, 'TktCashier', payment);
    }
  });
}
