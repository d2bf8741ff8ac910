// biome-ignore-all format: a table reads best with a line for each address
import { isHarmony } from '@/platform/flags';
import { get, post } from '../endpoint';
import type {
  Airport,
  AnclBooking,
  AnclOffer,
  AnclQuery,
  AreaQuery,
  BookedAncl,
  BookedOrder,
  CabinPriceQuery,
  CheckInQuery,
  CheckInTicket,
  FareCheck,
  FlightCity,
  FlightDetailQuery,
  FlightOrder,
  FlightStatusQuery,
  OperationLog,
  OrderNumber,
  OrderPayment,
  PayWays,
  PointOffer,
  PriceCalendarDay,
  PriceCalendarQuery,
  RefundApplication,
  RefundQuery,
  SaleRule,
  SeatMapQuery,
  TripQuery,
  TripTicket,
  UpgradeSeatMapQuery,
} from '../types/flight';
import { channelCode, flight, flightData, flightList } from './envelope';

const ALL = { pageQuery: { pageNo: 1, pageSize: 1000 } };
const airports = flight<AreaQuery, Airport[]>('/api/tkt/product/xbe/airport/query', ALL);
const cities = flight<AreaQuery, FlightCity[]>('/api/tkt/product/xbe/city/query', ALL);
const foreignCities = flight<AreaQuery, FlightCity[]>('/api/tkt/product/xbe/city.gj/query', ALL);

export const getApiAirportList = () => airports({ countryCode: 'CN', shipFlag: false });
export const getApiCityAirportList = () => cities({ countryCode: 'CN', shipFlag: true });
export const getApiHotCityList = () => cities({ countryCode: 'CN', hotFlag: true });
export const getApiInterCityList = () => foreignCities({ hotFlag: true });
export const getApiInterHotCityList = getApiInterCityList;

export const getTicketSearchList = flight('/api/tkt/xbe/search/list');
export const getTicketPriceCalendar = flight<PriceCalendarQuery, PriceCalendarDay[]>('/api/tkt/xbe/search/calendar');
export const getTicketSearchDetail = flight<FlightDetailQuery>('/api/tkt/xbe/search/detail');
export const getTicketSearchDetailMulti = flight<FlightDetailQuery>('/api/tkt/xbe/search/detail.mulprice');
export const getPriceSeat = flight<CabinPriceQuery, { seatPrices?: unknown[]; tip?: string }>('/api/tkt/xbe/search/cabins');
export const fetchFlightSeatMap = flight<SeatMapQuery, { airModel?: unknown }>('/api/tkt/xbe/flight/seatMap');
export const fetchNumber = flightData<{ depCityCode: string; arrCityCode: string; promoCode: string }, { leftCount?: number }>('/api/tkt/xbe/order/qyzk.count');
export const flightNotice = flight<Record<string, unknown>, { content?: string }[]>('/api/tkt/xbe/search/notice', { pageQuery: { pageNo: 1, pageSize: 10 }, quiet: true });

/** Takes the fare's brand code. */
export const getSaleRule = flight<string, SaleRule>('/api/tkt/xbe/search/getSaleRule', { pageQuery: { pageNo: 1, pageSize: 20 }, quiet: true });
export const checkPrice = flight<FareCheck>('/api/tkt/xbe/search/check');
export const fetchInsuranceUrl = flight<{ passenger: unknown[] }, { url?: string }>('/api/tkt/product/insure/preBook');
export const ticketBook = flight<Record<string, unknown>, BookedOrder>('/api/tkt/xbe/order/bookApp');
export const getOrderDetail = flight<OrderNumber, FlightOrder>('/api/tkt/xbe/order/detail');
export const getCouponList = flight<OrderNumber, unknown[]>('/api/tkt/xbe/user/queryCoupons');
export const getPoint = flight<OrderNumber, PointOffer>('/api/tkt/xbe/user/queryPoint');

// A HarmonyOS build pays as the Android app does.
const PAYING = { source: isHarmony ? 'DARIV' : channelCode };
export const orderZeroPay = flight<OrderPayment, string>('/api/tkt/xbe/pay/zeroPay');
export const getPayWayList = flight<OrderNumber, PayWays>('/api/tkt/xbe/pay/payWayList', PAYING);
export const orderPay = flight<OrderPayment, { payData?: unknown; payOrderNo?: string }>('/api/tkt/xbe/order/pay', PAYING);

export const getSubOrderDetail = flight<OrderNumber & { itemId: number | string }>('/api/tkt/xbe/order/queryItemDetail');
export const fetchRefundAmount = flight<RefundQuery>('/api/tkt/xbe/order/refund/query');
export const fetchRefundApply = flight<RefundApplication>('/api/tkt/xbe/order/refund/submit');
const refundDetail = flight<{ refundId: number | string }, { refundInfos?: unknown[] }>('/api/tkt/order/flight/queryRefundInfo');
export const getRefundDetail = (refundId: number | string) => refundDetail({ refundId });

export const getTripList = flightList<TripQuery, TripTicket>('/api/tkt/xbe/trip/list');
export const getTripListDiv = flightList<TripQuery, TripTicket>('/api/tkt/xbe/trip/listDiv');
export const getAncilList = flight<AnclQuery, AnclOffer>('/api/tkt/xbe/ancl/search');
export const anclBook = flight<AnclBooking, BookedAncl>('/api/tkt/xbe/ancl/book');

const segments = flight<CheckInQuery, { tickets?: CheckInTicket[] }>('/api/tkt/cki/seglist', { pageQuery: { pageNo: 1, pageSize: 30 } });
export async function fetchSegList(query: CheckInQuery) {
  const { resultData, resultCode } = await segments(query);
  return { data: resultData, code: resultCode };
}
export const fetchSeatMap = flightData('/api/tkt/cki/seatmap');
export const fetchSeatMapUpgrade = flightData<UpgradeSeatMapQuery, { seatMapInfo?: { airModel?: unknown } }>('/api/tkt/cki/upgradeSeatmap');

export const fetchFlightStatus = flight<FlightStatusQuery, unknown[]>('/api/tkt/xbe/flight/status', { quiet: true });
export const fetchFlightStatusThird = flight<FlightStatusQuery, unknown[]>('/api/tkt/xbe/flight/status.third', { quiet: true });

// Requests of other services that the flight screens need. They travel without the envelope.

export const getHas58Coupon = post.none<boolean>('/api/coupon/web/coupon/plus/un-used', { quiet: true });
export const fetchFlightDelayCoupon = post.body('/api/coupon/web/coupon/flightDelayCouponDirectVerify');
export const getChatUrl = get.query<{ url: string }, string>('/api/member/web/chat/join/customer/service/url');
export const getLocationCity = post.body('/api/ug/web/base/query/city/by/location');
const passengerRule = post.body<{ shopSkuId: number | string }, Record<string, unknown>>('/api/fly-freely/query-product-rule');
export const getPassengerRule = (shopSkuId: number | string) => passengerRule({ shopSkuId });

const operationLog = post.body<OperationLog>('/api/operation-log/record-v2', { quiet: true });
const CLIENT_LOG = { systemCode: 'ClientLog', systemName: 'C端日志', appCode: channelCode, appName: channelCode, code: 'RAMDON_PRODUCT_TRACE' };
export const recordLog = (log: OperationLog) => operationLog({ ...CLIENT_LOG, ...log });
