import { handedOver, needed, text, useRouteParams } from '@/app/shell/route-params';
import type { BoxChoice } from '@/components/box/box-choice';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import { getExchangeInfo, queryBatchCabin, queryProductRule } from '@/services/exchange';
import { getTicketSearchDetail } from '@/services/flight/flight';
import { quietly } from '@/services/quietly';
import { postApiTradeOrderDetail } from '@/services/trade';
import type { ExchangeInfo, ExchangeQuery } from '@/services/types/exchange';
import {
  type ChosenFlight,
  departureOf,
  directionsBetween,
  type Exchange,
  isCity,
  withDetails,
} from './exchange';
import { legsOf, PRODUCT_CABIN } from './search-flights';

export const params = { orderId: needed(text), chosen: needed(handedOver<BoxChoice>()) };

/** Returns the opened box and the user's choice. Without a choice, screens show `NoExchange`. */
export function useBox() {
  const { orderId = '', chosen } = useRouteParams(params);
  if (!chosen || !orderId) return;
  const { pushNoticeId, randomType, city, date } = chosen;
  const query: ExchangeQuery = {
    pushNoticeId,
    tradeOrderId: orderId,
    blindBoxType: randomType,
    selectedDest: { cityCode3: city?.cityCode3, cityNameCn: city?.cityNameCn },
    selectedDate: date,
  };
  return { orderId, chosen, query };
}
export type Box = NonNullable<ReturnType<typeof useBox>>;

/** Loads a box of the new kind, which has its own exchange rules. */
export async function loadNewBox(query: ExchangeQuery) {
  const { tradeOrderId, selectedDest } = query;
  const [info, { tradeOrderLineList }] = await Promise.all([
    getExchangeInfo(query),
    postApiTradeOrderDetail({ tradeOrderId }),
  ]);
  const shopSkuId = tradeOrderLineList?.[0]?.shopSku?.id;
  const rule = emptyToUndefined(await quietly(() => queryProductRule({ shopSkuId, tradeOrderId })));
  const { departCity: from, arriveCity } = info.onwardInfo ?? {};
  const to = isCity(selectedDest) ? selectedDest : arriveCity;
  const newInfo: ExchangeInfo = {
    share: false,
    airline: 'QZ',
    ...info,
    // If only a date was chosen, the back end picks the city. Without a city there is nothing to search.
    ...(isCity(from) && isCity(to)
      ? directionsBetween(from, to)
      : { onwardInfo: undefined, returnInfo: undefined }),
    routeType: info.routeType === 'ROUND_TRIP' ? info.routeType : 'ONE_WAY',
    itemBusinessSubType: 'NEW_RANDOM_PRODUCT',
    articleId: rule?.productNotes,
  };
  return { rule, info: newInfo };
}

export const toExchange = (
  { orderId, chosen }: Box,
  info: ExchangeInfo,
  more: Pick<Exchange, 'kind' | 'rule'>,
): Exchange => {
  const fixed = fixedFlightsOf(info);
  return {
    orderId,
    info: {
      ...info,
      // For some boxes, only the chosen option has `share` and `airline`.
      share: chosen.share ?? info.share,
      airline: chosen.airline ?? info.airline,
      onwardReturnFlight: fixed,
    },
    pushNoticeId: chosen.pushNoticeId,
    randomType: chosen.randomType,
    again: chosen.again,
    // A fixed return flight makes it a round trip, whatever `routeType` says.
    isOneWay: fixed ? !fixed.returnFlightNo : info.routeType === 'ONE_WAY',
    ...more,
  };
};

/** Returns the fixed flights. A box without a flight number has none. */
const fixedFlightsOf = ({ onwardReturnFlight: fixed }: ExchangeInfo) =>
  fixed?.onwardFlightNo ? fixed : undefined;

export interface BoxFlights {
  go?: ChosenFlight;
  back?: ChosenFlight;
}

/** Finds the box's fixed flights. Returns none if one of them is full. */
export async function findFixedFlights(info: ExchangeInfo, promoCodes?: string[]): Promise<BoxFlights> {
  const { onwardInfo, share, airline } = info;
  const fixed = fixedFlightsOf(info);
  if (!fixed || !onwardInfo) return {};
  const [from, to] = [onwardInfo.departCity.cityCode3, onwardInfo.arriveCity.cityCode3];
  const find = async (org: string, dst: string, number: string, day?: string) => {
    const leg = { org, dst, share, airline, startDate: day, endDate: day, flightNo: `QZ${number}` };
    const seats = { cabins: [PRODUCT_CABIN], promoCodes };
    const found = await quietly(() => queryBatchCabin([{ ...leg, ...seats, tripType: 'RT' }]));
    const { shoppingKey, flightInfos: [flight] = [] } = found ?? {};
    if (!flight) return;
    const { flightInfoKey } = flight;
    const { resultData } = await quietly(() =>
      getTicketSearchDetail({ blindBox: true, flightInfoKey, shoppingKey }),
    );
    return resultData && withDetails(flight, resultData, shoppingKey);
  };
  const [go, back] = await Promise.all([
    find(from, to, fixed.onwardFlightNo, fixed.onwardFlightDate),
    fixed.returnFlightNo ? find(to, from, fixed.returnFlightNo, fixed.returnFlightDate) : undefined,
  ]);
  return go && (back || !fixed.returnFlightNo) ? { go, back } : {};
}

/** Finds the available outbound dates and return flights. */
export async function findBoxDays(
  exchange: Exchange,
): Promise<Required<Pick<Exchange, 'goDays' | 'backTimes'>>> {
  const { travelDateList: days = [] } = exchange.info;
  const period = { startDate: days[0], endDate: days.at(-1) };
  const [out, home] = await Promise.all(
    legsOf(exchange).map(async leg => {
      const found = await quietly(() => queryBatchCabin([{ ...leg, ...period }]));
      return found?.flightInfos ?? [];
    }),
  );
  const leaving = new Set(out?.map(({ departDate }) => departDate));
  return {
    goDays: days.filter(day => leaving.has(day)),
    backTimes: (home ?? []).filter(({ departDate }) => days.includes(departDate)).map(departureOf),
  };
}
