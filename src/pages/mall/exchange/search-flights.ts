import { queryBatchCabin } from '@/services/exchange';
import type { BatchCabinLeg, ExchangeInfo, ProductRule } from '@/services/types/exchange';
import type { FlightDetailQuery } from '@/services/types/flight/search';
import { type Exchange, landingOf } from './exchange';

type Leg = Omit<BatchCabinLeg, 'startDate' | 'endDate'>;

/** Booking class of boxes and lucky bags. */
export const PRODUCT_CABIN = 'U';

/** Promotion codes to search flights for a pass or a new box. */
const promoCodesOf = ({ useFareCode, fareCode = '' }: ProductRule = {}) =>
  useFareCode ? fareCode.split(',').filter(Boolean) : [];

/** Promotion codes to search flights for a box or a lucky bag. */
export const fareCodesOf = ({ useFareCode, fareCode }: ExchangeInfo) =>
  useFareCode && fareCode ? [fareCode] : undefined;

/** Returns the queries for the flights of the next direction, and for the fare of one flight. */
export function searchOf(exchange: Exchange): { leg: Leg; detail: FlightDetailQuery } {
  const { kind, info, rule, isOneWay, isInter, go } = exchange;
  const cities = go ? info.returnInfo : info.onwardInfo;
  const shared = {
    org: cities?.departCity.cityCode3 ?? '',
    dst: cities?.arriveCity.cityCode3 ?? '',
    share: info.share,
    airline: info.airline,
  };
  if (kind === 'FLY_FREELY' || kind === 'NEW_RANDOM_PRODUCT') {
    const cabin = rule?.cabins?.join() || undefined;
    const promoCodes = promoCodesOf(rule);
    return {
      leg: {
        ...shared,
        // The back end expects an empty string if any booking class is allowed.
        cabins: rule?.cabins?.length ? rule.cabins : [''],
        // The return flight is searched separately.
        tripType: isOneWay || go ? 'OW' : 'RT',
        flyType: isInter ? 'I' : 'D',
        ...(promoCodes.length && { promoCodes }),
      },
      detail: promoCodes.length ? { promoCodes, cabin } : { blindBox: true, cabin },
    };
  }
  const promoCodes = fareCodesOf(info);
  const isDrawnByLot = info.itemBusinessSubType === 'CJ' && promoCodes;
  return {
    leg: {
      ...shared,
      cabins: [PRODUCT_CABIN],
      tripType: isOneWay ? 'OW' : 'RT',
      count: info.passengerList?.length ?? 0,
      promoCodes,
    },
    detail: isDrawnByLot ? { promoCodes, cabin: PRODUCT_CABIN } : { blindBox: true },
  };
}

/** Returns the dates to choose from in the flight picker. Empty if the date is fixed. */
export function daysOf({
  kind,
  info: { travelDateList = [] },
  randomType,
  isOneWay,
  go,
  goDays = [],
  backTimes = [],
}: Exchange): string[] {
  if (kind === 'LUCKY_BAG') return [];
  if (kind !== 'RANDOM_PRODUCT') return isOneWay ? goDays : [];
  if (!go) return randomType === 'ORIGINATING_PLACES' ? goDays : [];
  const landing = landingOf(go);
  return travelDateList.filter(day => backTimes.some(time => time > landing && time.startsWith(day)));
}

/** Returns the queries for available dates: outbound and, for a round trip, return. */
export function legsOf(exchange: Exchange): Leg[] {
  const { flyType: _, ...leg } = searchOf({ ...exchange, go: undefined }).leg;
  return exchange.isOneWay ? [leg] : [leg, { ...leg, org: leg.dst, dst: leg.org }];
}

interface DaysQuery {
  legs: Leg[];
  days: string[];
}

/** Finds the dates with free seats in each direction. */
export async function findDays({ legs, days }: DaysQuery) {
  const [startDate, endDate] = [days[0], days.at(-1)];
  const answers = await Promise.all(legs.map(leg => queryBatchCabin([{ ...leg, startDate, endDate }])));
  const [goDays = [], backDays = []] = answers.map(answer => {
    const found = new Set(answer?.flightInfos?.map(({ departDate }) => departDate));
    return days.filter(day => found.has(day));
  });
  return { goDays, backDays };
}
