/*
 * Answers the requests that list, show and cancel a user's ticket orders and the extras bought
 * later. Handlers get their orders from `ordersOf`, `purchasesOf`, `findOrder` or `findPurchased`,
 * which first apply the elapsed time, so late payments are closed and refunds moved on before
 * filtering starts. The list handlers then filter the orders and build new objects for the app,
 * with amounts in yuan. Cancelling is the one handler that changes an order itself, through
 * `closeUnpaid`.
 */
import type {
  AnclOrder,
  Cancellation,
  FlightOrderItem,
  OrderAnclProduct,
} from '@/services/types/flight/orders';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { toYuan } from '../../seed/money';
import { offersFor } from '../../seed/tickets/extras';
import { dueOf, isUnpaid } from '../../seed/tickets/payments';
import {
  journeysOf,
  linesOf,
  type PaymentRecord,
  type TicketOrder,
  ticketsOf,
  toDateTime,
} from '../../seed/tickets/records';
import { issuedTickets, toTripTicket } from './issued';
import { closeUnpaid, findOrder, findPurchased, ordersOf, purchasesOf, toAnswer } from './own-orders';

/** Whether the time is within the days. Missing limits are ignored. */
const isWithin = (moment = '', from = '', to = '') =>
  moment.slice(0, 10) >= from && (!to || moment.slice(0, 10) <= to);

/**
 * Reads the amounts from the payment with the order's own `itemId`, so extras bought later don't
 * count. The amount due goes into just one of two fields: 500 yuan gives `cashPricePay` 500 and
 * `totalCashPaid` 0 while the payment is open, and the reverse once it is paid. Without such a
 * payment the prices are 0.
 */
function toItem(order: TicketOrder): FlightOrderItem {
  const { orderNo, itemId, itemInfo, goJourneys, backJourneys, own } = order;
  const payment = order.orderPayInfos.find(each => each.itemId === itemId);
  const { payPrice = 0 } = payment ?? {};
  const { status, payValidityTime, orderType, createReason, opChangeType } = itemInfo;
  const isOpen = !!payment && isUnpaid(payment);
  const price = payment ? toYuan(dueOf(payment)) : 0;
  return {
    orderNo,
    itemId,
    status,
    payStatus: isOpen ? 0 : 1,
    totalCashPaid: isOpen ? 0 : price,
    cashPricePay: isOpen ? price : 0,
    ticketPrice: payPrice,
    payValidityTime,
    orderType,
    sourceProductCode: itemInfo.sourceProductCode,
    createReason,
    opChangeType,
    isOldOrder: own.isOldOrder,
    goJourneys,
    backJourneys,
    ticketNo: order.extra?.ticketNo,
    fare: payPrice,
    buyLuggage: order.buyLuggage,
    buyMeal: order.buyLuggage,
  };
}

const SCENES = { 1: 'CS', 2: 'XL' } as const;
/**
 * One ticket with an offer is enough. The app sends the scene as a number, so 2 asks for the `XL`
 * offers.
 */
const isSoldFor = (order: TicketOrder, scene: keyof typeof SCENES) =>
  ticketsOf(order).some(ticket => offersFor(order, ticket, SCENES[scene]).length);

/**
 * The parameter is a plain `object`, so `english` has to be read through a cast. A missing airport
 * or translation gives undefined instead of an error.
 */
const englishCity = (airport?: object) =>
  (airport as { english?: { cityName?: string } } | undefined)?.english?.cityName;

/** Converts extras that were bought later to an order of their own. */
function toAnclOrder(order: TicketOrder, payment: PaymentRecord): AnclOrder {
  // Text, because it is the key in `extrasAt` and is compared with a text id in the list request.
  const anclOrderId = String(payment.anclOrderId);
  const price = toYuan(dueOf(payment));
  const legs = journeysOf(order);
  const toLine = (extra: OrderAnclProduct) => {
    // An extra whose flight number fits no leg is shown with the first leg. Without any legs the
    // journey fields stay undefined.
    const leg = legs.find(({ flightNo }) => flightNo === extra.flightNo) ?? legs[0];
    return {
      ...extra,
      anclProductNo: String(extra.subOrderId),
      anclProductStatus: extra.status,
      salePrice: Number(extra.salePrice),
      productCount: extra.count,
      flightId: leg?.flightId,
      journey: bilingual(
        {
          flightNo: leg?.flightNo,
          orgCityName: leg?.orgAirport.cityName,
          dstCityName: leg?.dstAirport.cityName,
          departureTime: leg?.departTime,
          arrivalTime: leg?.arrivalTime,
        },
        { orgCityName: englishCity(leg?.orgAirport), dstCityName: englishCity(leg?.dstAirport) },
      ),
    };
  };
  // An extras order without its own time in `extrasAt` gets the booking time of the ticket order.
  // The list filters and sorts by this `createTime`.
  return {
    orderNo: order.orderNo,
    anclOrderId,
    orderSalePrice: price,
    createTime: toDateTime(order.own.extrasAt[anclOrderId] ?? order.own.bookedAt),
    payInfo: { total: price },
    anclProducts: linesOf(order, payment).extras.map(toLine),
  };
}

export function orderRoutes({ answerUser, world }: Backend) {
  answerUser('POST /api/tkt/xbe/order/queryItemList', ({ account, payload }) => {
    const { orderStatus, startDepDate, endDepDate, startBookDate, endBookDate, sourceOrderNo } = payload;
    // A filter missing from the request lets every order through, but an order without journeys is
    // still dropped, as `some` finds nothing. One leg in the departure range is enough: a trip
    // with flights on 3 and 10 May is kept for 9 to 12 May. Dates are compared as text by their
    // first ten characters, limits included.
    const orders = ordersOf(world, account).filter(
      order =>
        (!orderStatus || order.itemInfo.status === orderStatus) &&
        (!payload.filterOldOrder || !order.own.isOldOrder) &&
        (!payload.scene || isSoldFor(order, payload.scene)) &&
        (!sourceOrderNo || order.itemInfo.orderSourceOrderNo === sourceOrderNo) &&
        journeysOf(order).some(({ departTime }) => isWithin(departTime, startDepDate, endDepDate)) &&
        isWithin(order.itemInfo.createTime, startBookDate, endBookDate),
    );
    return { items: orders.map(toItem) };
  });
  answerUser('POST /api/tkt/xbe/order/list', ({ account }) => ({
    orders: ordersOf(world, account).map(toAnswer),
  }));

  answerUser('POST /api/tkt/xbe/order/ancl/list', ({ account, payload }) => {
    const { anclOrderId, orderStatus, productType } = payload;
    // Gift orders are included, so extras bought for other users' tickets are listed too. Each
    // payment with an `anclOrderId` becomes one entry, so a single ticket order can give several.
    const anclorders = purchasesOf(world, account)
      .flatMap(order =>
        order.orderPayInfos
          .filter(payment => payment.anclOrderId)
          .filter(() =>
            journeysOf(order).some(leg => isWithin(leg.departTime, payload.startDepDate, payload.endDepDate)),
          )
          .map(payment => toAnclOrder(order, payment)),
      )
      .filter(
        ({ anclProducts = [], createTime, ...order }) =>
          (!anclOrderId || order.anclOrderId === String(anclOrderId)) &&
          (!orderStatus || statusOf(anclProducts) === orderStatus) &&
          (!productType || anclProducts[0]?.productType === productType) &&
          isWithin(createTime, payload.startBookDate, payload.endBookDate),
      )
      .sort((one, other) => (other.createTime ?? '').localeCompare(one.createTime ?? ''));
    return { anclorders };
  });
  // TICKETED and REFUND together give PARTCHANGED. Any other mix takes the status of the first
  // line, so TICKETED and USED give TICKETED if that comes first. No lines give undefined, which
  // matches no requested status.
  const statusOf = (lines: NonNullable<AnclOrder['anclProducts']>) => {
    const states = new Set(lines.map(({ anclProductStatus }) => anclProductStatus));
    return states.has('TICKETED') && states.has('REFUND') ? 'PARTCHANGED' : lines[0]?.anclProductStatus;
  };

  answerUser('POST /api/tkt/xbe/order/detail', ({ account, payload }) =>
    toAnswer(findPurchased(world, account, payload.orderNo)),
  );
  answerUser('POST /api/tkt/xbe/order/queryItemDetail', ({ account, payload }) => {
    // An unknown order number is refused, while a known order with another `itemId` gives an empty
    // object.
    const order = findOrder(world, account, payload.orderNo);
    return String(payload.itemId) === order.itemId ? toAnswer(order) : {};
  });
  answerUser('POST /api/tkt/xbe/trip/listByOrderNo', ({ account, payload }) => {
    // Gift orders aren't searched here, because their tickets belong to other users.
    const order = findOrder(world, account, payload.orderNo);
    return issuedTickets(order).map(toTripTicket);
  });

  answerUser('POST /api/tkt/xbe/order/cancel', ({ account, payload }) => {
    const order = findOrder(world, account, payload.orderId);
    // The payment for the tickets has an `itemId`; those for extras are skipped.
    const payment = order.orderPayInfos.find(({ itemId }) => itemId);
    if (!payment || !isUnpaid(payment)) {
      return bilingual<Cancellation>(
        { cancel: false, failureReason: '订单已支付或已取消' },
        { failureReason: 'This order has already been paid or cancelled' },
      );
    }
    // This gives the seats back, so it must run once per payment. The check above ensures that,
    // also for payments that `findOrder` has just closed for being late.
    closeUnpaid(world, account, order, payment);
    return { cancel: true };
  });
}
