import { listExtras } from '@/components/extras/chosen-extras';
import { useFlightBooking } from '@/components/flight/flight-context';
import { useIntl } from '@/i18n/intl';
import { yuan } from '@/i18n/price';
import { justBefore } from '@/platform/china-time';
import { NavigationService, type RouteName } from '@/platform/navigation';
import { ticketBook } from '@/services/flight/flight';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import type { TicketBookRequest } from '@/services/types/flight/booking';
import { errorModal } from '@/utils/dialogs';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { hasNewTicketOrder } from '@/utils/new-orders';
import { inOrders, sendOnce } from '@/utils/send-once';
import { trackEvent } from '@/utils/tracking/track';
import { type FilledBooking, isOrderOf } from './booking-request';
import { renewPrices } from './renew-prices';

/** Screens that are closed after a booking. */
const BOOKING_SCREENS: RouteName[] = [
  'FlightSearch',
  'FlightList',
  'FlightDetail',
  'FlightSeatSelect',
  'PriceSeat',
  'FillinOrder',
];

/** Whether an unpaid order for these flights and passengers was created since then. */
function hasArrived(booking: FilledBooking, since: number) {
  const day = booking.flightStore.goFlightDetail?.departDate.slice(0, 10);
  const query = { orderStatus: 'BOOKED', startDepDate: day, endDepDate: day };
  return hasNewTicketOrder(since, query, order => isOrderOf(order, booking));
}

/** Books the trip and opens the payment. */
export function useSendBooking(booking: FilledBooking, totalPrice?: number) {
  const { formatMessage } = useIntl();
  const shared = useFlightBooking();
  const { order, flightStore, tripType, ticketType } = booking;
  const shoppingKey = flightStore.flightList?.shoppingKey;

  /** Shows why the back end refused, and what has changed in the order. The next submit sends the changed order. */
  async function explain(reason: string) {
    // A passenger may have been removed on another phone.
    refetchScreen({ isRefused: true });
    const renewed = await quietly(() => renewPrices(shared, { tripType, ticketType, shoppingKey })).catch(
      ignoreRequestError,
    );
    const { total, unsold = [] } = renewed ?? {};
    const removal = unsold.length
      ? formatMessage(
          { id: 'flights.book.unsold', defaultMessage: '{extras} 已停售，已从订单中移除。' },
          { extras: listExtras(unsold) },
        )
      : '';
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
    errorModal(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      [reason, removal, change].filter(Boolean).join('\n'),
    );
  }

  return async (request: TicketBookRequest) => {
    const since = justBefore();
    const { resultData } = await sendOnce(
      () => ticketBook(request),
      { ...inOrders('flight', BOOKING_SCREENS), hasArrived: () => hasArrived(booking, since) },
      { getResult: reply => reply.resultData?.orderNo, showError: explain },
    );
    const { orderNo, itemId, payValidityTime, totalPrice: price } = resultData ?? {};
    const { passengers = [] } = order;
    // Insured bookings aren't tracked.
    if (!request.insuranceCode)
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
    // Opens even if the user has gone back meanwhile. Without seeing the order, they might book again.
    NavigationService.replaceFlow(BOOKING_SCREENS, 'ConfirmOrder', params);
  };
}
