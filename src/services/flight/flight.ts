// biome-ignore-all format: a table reads best with a line for each address
import { isHarmony } from '@/platform/flags';
import { get, post } from '../endpoint';
import type { ProductRule } from '../types/exchange';
import type { AnclBooking, AnclOffer, AnclQuery, BookedAncl } from '../types/flight/ancillaries';
import type { Airport, AreaQuery, FlightCity } from '../types/flight/areas';
import type { BookedOrder, TicketBookRequest } from '../types/flight/booking';
import type { CheckInQuery, CheckInSeatMap, CheckInTicket, UpgradeSeatMapQuery } from '../types/flight/check-in';
import type { FlightOrder, ItemNumber, OrderNumber } from '../types/flight/orders';
import type { FlightOrderCoupon, OrderPayment, PayWays, PointOffer, StartedPayment } from '../types/flight/payments';
import type { RefundAmountReply, RefundApplication, RefundQuery, RefundRecord } from '../types/flight/refunds';
import type {
  CabinPriceQuery,
  FareCheck,
  FlightDetailQuery,
  FlightJourney,
  FlightQueryParams,
  FlightSearchResult,
  PriceCalendarDay,
  PriceCalendarQuery,
  SaleRule,
  SeatMapQuery,
  SeatPriceResult,
} from '../types/flight/search';
import type { SeatMap } from '../types/flight/seats';
import type { ExternalStatusRecord, FlightStatusRecord } from '../types/flight/status';
import type { FlightStatusQuery, TripListType, TripQuery, TripRecord, TripTicket } from '../types/flight/trips';
import type { TicketCheck, VerifiedTicket } from '../types/flight/verification';
import type { OperationLog } from '../types/operation-log';
import { channelCode, flight } from './envelope';

/**
 * Asks for page 1 with up to 1000 rows. `reply` fixes the page when the function is defined, so
 * callers pass only a filter and can't ask for a second page.
 */
const ALL = { pageQuery: { pageNo: 1, pageSize: 1000 } };
export const airports = flight('/api/tkt/product/xbe/airport/query', 'readOnly').reply<AreaQuery, Airport[]>(ALL);
export const cities = flight('/api/tkt/product/xbe/city/query', 'readOnly').reply<AreaQuery, FlightCity[]>(ALL);
export const foreignCities = flight('/api/tkt/product/xbe/city.gj/query', 'readOnly').reply<AreaQuery, FlightCity[]>(ALL);

export const getApiAirportList = () => airports({ countryCode: 'CN', shipFlag: false });
/**
 * Queries cities, although the name also mentions airports. The airports come from
 * `getApiAirportList`, which sends `shipFlag: false`.
 */
export const getApiCityAirportList = () => cities({ countryCode: 'CN', shipFlag: true });
export const getApiHotCityList = () => cities({ countryCode: 'CN', hotFlag: true });
export const getApiInterCityList = () => foreignCities({ hotFlag: true });
/**
 * The same function under a second name: `getApiInterCityList` already sends `hotFlag: true`.
 */
export const getApiInterHotCityList = getApiInterCityList;

/**
 * Searches are POST requests because the query travels in the envelope. `readOnly` tells the
 * request client that they change nothing.
 */
export const getTicketSearchList = flight('/api/tkt/xbe/search/list', 'readOnly').reply<Partial<FlightQueryParams>, FlightSearchResult>();
export const getTicketPriceCalendar = flight('/api/tkt/xbe/search/calendar', 'readOnly').reply<PriceCalendarQuery, PriceCalendarDay[]>();
export const getTicketSearchDetail = flight('/api/tkt/xbe/search/detail', 'readOnly').reply<FlightDetailQuery, FlightJourney>();
export const getTicketSearchDetailMulti = flight('/api/tkt/xbe/search/detail.mulprice', 'readOnly').reply<FlightDetailQuery, FlightJourney>();
export const getPriceSeat = flight('/api/tkt/xbe/search/cabins', 'readOnly').reply<CabinPriceQuery, SeatPriceResult>();
export const fetchFlightSeatMap = flight('/api/tkt/xbe/flight/seatMap', 'readOnly').reply<SeatMapQuery, { airModel?: SeatMap }>();
/**
 * `data` drops the result code and message, so a caller can't tell why a count is missing. Both
 * the payload and `leftCount` may be undefined.
 */
export const fetchNumber = flight('/api/tkt/xbe/order/qyzk.count', 'readOnly').data<{ depCityCode: string; arrCityCode: string; promoCode: string }, { leftCount?: number }>();
export const flightNotice = flight('/api/tkt/xbe/search/notice', 'readOnly').reply<Record<string, unknown>, { content?: string }[]>({ pageQuery: { pageNo: 1, pageSize: 10 }, quiet: true });

/** Takes the brand code of the fare. */
export const getSaleRule = flight('/api/tkt/xbe/search/getSaleRule', 'readOnly').reply<string, SaleRule>({ pageQuery: { pageNo: 1, pageSize: 20 }, quiet: true });
/**
 * No type is given for the payload, so `resultData` is unknown and a caller must narrow it before
 * reading it.
 */
export const checkPrice = flight('/api/tkt/xbe/search/check', 'readOnly').reply<FareCheck>();
/**
 * Not `readOnly`, although the name starts with "fetch": it sends the passengers to a pre-booking
 * address.
 */
export const fetchInsuranceUrl = flight('/api/tkt/product/insure/preBook').reply<{ passenger: unknown[] }, { url?: string }>();
export const ticketBook = flight('/api/tkt/xbe/order/bookApp').reply<TicketBookRequest, BookedOrder>();
/**
 * Same address as `getFlightOrderDetail` in orders.ts. This one resolves with the whole response,
 * so the order is in `resultData`; the other resolves with the order itself.
 */
export const getOrderDetail = flight('/api/tkt/xbe/order/detail', 'readOnly').reply<OrderNumber, FlightOrder>();
export const getCouponList = flight('/api/tkt/xbe/user/queryCoupons', 'readOnly').reply<OrderNumber, FlightOrderCoupon[]>();
export const getPoint = flight('/api/tkt/xbe/user/queryPoint', 'readOnly').reply<OrderNumber, PointOffer>();

// The HarmonyOS build uses the Android app's payment channels.
const PAYING = { source: isHarmony ? 'DARIV' : channelCode };
/**
 * Doesn't take `PAYING`, so its source stays `channelCode`, the default in `send`.
 */
export const orderZeroPay = flight('/api/tkt/xbe/pay/zeroPay').reply<OrderPayment, string>();
/**
 * The source must be the same here and in `orderPay`, so that the user pays through a channel for
 * which the payment ways were listed. On HarmonyOS both send 'DARIV', whatever `channelCode` is.
 */
export const getPayWayList = flight('/api/tkt/xbe/pay/payWayList', 'readOnly').reply<OrderNumber, PayWays>(PAYING);
export const orderPay = flight('/api/tkt/xbe/order/pay').reply<OrderPayment, StartedPayment>(PAYING);

export const getSubOrderDetail = flight('/api/tkt/xbe/order/queryItemDetail', 'readOnly').reply<ItemNumber, FlightOrder>();
export const fetchRefundAmount = flight('/api/tkt/xbe/order/refund/query', 'readOnly').reply<RefundQuery, RefundAmountReply>();
/**
 * Submits the application, so it has no `readOnly`, unlike `fetchRefundAmount`, which only asks
 * for the amount.
 */
export const fetchRefundApply = flight('/api/tkt/xbe/order/refund/submit').reply<RefundApplication>();
export const refundDetail = flight('/api/tkt/order/flight/queryRefundInfo', 'readOnly').reply<{ refundId: number | string }, { refundInfos?: RefundRecord[] }>();
/**
 * Wraps the bare id in the object that the back end expects: `getRefundDetail(9)` sends `reqData:
 * { refundId: 9 }`.
 */
export const getRefundDetail = (refundId: number | string) => refundDetail({ refundId });

/**
 * With `rows`, the page is passed next to the filter and moved to the envelope's `pageQuery`. The
 * caller gets `{ data, total }`, which is an empty list and 0 if the response has neither rows nor
 * a count. The result code is lost on the way, so an empty list doesn't show whether the back end
 * gave a reason.
 */
export const getItineraryTrips = flight('/api/tkt/xbe/itinerary/trip/list', 'readOnly').rows<{ couponStatus: TripListType }, TripRecord>();
export const getTripList = flight('/api/tkt/xbe/trip/list', 'readOnly').rows<TripQuery, TripTicket>();
export const getTripListDiv = flight('/api/tkt/xbe/trip/listDiv', 'readOnly').rows<TripQuery, TripTicket>();
/**
 * Resolves with the whole response, so a caller can still read the code and message when there is
 * no ticket in `resultData`.
 */
export const verifyTicket = flight('/api/tkt/xbe/trip/check', 'readOnly').reply<TicketCheck, VerifiedTicket | undefined>();
export const getAncilList = flight('/api/tkt/xbe/ancl/search', 'readOnly').reply<AnclQuery, AnclOffer>();
export const anclBook = flight('/api/tkt/xbe/ancl/book').reply<AnclBooking, BookedAncl>();

export const segments = flight('/api/tkt/cki/seglist', 'readOnly').reply<CheckInQuery, { tickets?: CheckInTicket[] }>({ pageQuery: { pageNo: 1, pageSize: 30 } });
/**
 * Renames the fields and drops the rest of the response, such as its message. `data` stays
 * undefined if the payload is missing. `code` is a number even if the back end sent a string, and
 * NaN if it sent none, so compare it with the expected code instead of testing for a particular
 * failure.
 */
export async function fetchSegList(query: CheckInQuery) {
  const { resultData, resultCode } = await segments(query);
  return { data: resultData, code: resultCode };
}
export const fetchSeatMapUpgrade = flight('/api/tkt/cki/upgradeSeatmap', 'readOnly').data<UpgradeSeatMapQuery, Pick<CheckInSeatMap, 'seatMapInfo'>>();

export const fetchFlightStatus = flight('/api/tkt/xbe/flight/status', 'readOnly').reply<FlightStatusQuery, FlightStatusRecord[]>({ quiet: true });
/**
 * Takes the same query as `fetchFlightStatus` but returns records of another type, so the two
 * results aren't interchangeable.
 */
export const fetchFlightStatusThird = flight('/api/tkt/xbe/flight/status.third', 'readOnly').reply<FlightStatusQuery, ExternalStatusRecord[]>({ quiet: true });

// Endpoints of other services that the flight screens need. They have no envelope.

export const getHas58Coupon = post('/api/coupon/web/coupon/plus/un-used', 'readOnly').none<boolean>({ quiet: true });
export const fetchFlightDelayCoupon = post('/api/coupon/web/coupon/flightDelayCouponDirectVerify').body();
export const getChatUrl = get('/api/member/web/chat/join/customer/service/url').query<{ url: string }, string>();
export const getLocationCity = post('/api/ug/web/base/query/city/by/location', 'readOnly').body();
export const passengerRule = post('/api/fly-freely/query-product-rule', 'readOnly').body<{ shopSkuId: number | string }, ProductRule>();
export const getPassengerRule = (shopSkuId: number | string) => passengerRule({ shopSkuId });

/**
 * `readOnly` although it records something: a log entry changes nothing that a screen would have
 * to fetch again.
 */
export const operationLog = post('/api/operation-log/record-v2', 'readOnly').body<OperationLog>({ quiet: true });
const CLIENT_LOG = { systemCode: 'ClientLog', systemName: 'C端日志', appCode: channelCode, appName: channelCode, code: 'RAMDON_PRODUCT_TRACE' };
/**
 * The order of the spreads matters: fields of the caller come last and win. `{ code: 'OTHER' }`
 * replaces the default code and keeps `systemCode: 'ClientLog'`. A key that is present but
 * undefined also replaces its default, so leave out a field instead of passing undefined.
 */
export const recordLog = (log: OperationLog) => operationLog({ ...CLIENT_LOG, ...log });
