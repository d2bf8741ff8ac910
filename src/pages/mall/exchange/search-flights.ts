import { queryBatchCabin } from '@/services/exchange';
import type { BatchCabinLeg, ExchangeInfo, ProductRule } from '@/services/types/exchange';
import type { FlightDetailQuery } from '@/services/types/flight/search';
import { type Exchange, landingOf } from './exchange';

type Leg = Omit<BatchCabinLeg, 'startDate' | 'endDate'>;

/** Boxes and bags have a booking class of their own. */
export const PRODUCT_CABIN = 'U';

/** The codes with which the flights of a pass or a new box are searched. */
const promoCodesOf = ({ useFareCode, fareCode = '' }: ProductRule = {}) =>
  useFareCode ? fareCode.split(',').filter(Boolean) : [];

/** Those of a box or a bag. */
export const fareCodesOf = ({ useFareCode, fareCode }: ExchangeInfo) =>
  useFareCode && fareCode ? [fareCode] : undefined;

/** How the flights of the next direction are searched, and then the fare of one. */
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
        // The back end wants a list with an empty text where any class will do.
        cabins: rule?.cabins?.length ? rule.cabins : [''],
        // The way back is searched by itself.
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

/** The days that people can choose from in the picker. Empty where the day is settled. */
export function daysOf({ kind, randomType, isOneWay, go, goDays = [], backTimes = [] }: Exchange): string[] {
  if (kind === 'LUCKY_BAG') return [];
  if (kind !== 'RANDOM_PRODUCT') return isOneWay ? goDays : [];
  if (!go) return randomType === 'ORIGINATING_PLACES' ? goDays : [];
  const landing = landingOf(go);
  return [...new Set(backTimes.filter(time => time > landing).map(time => time.slice(0, 10)))];
}

/** For the days with seats, all at once: the way out and, for a return, the way back. */
export function legsOf(exchange: Exchange): Leg[] {
  const { flyType: _, ...leg } = searchOf({ ...exchange, go: undefined }).leg;
  return exchange.isOneWay ? [leg] : [leg, { ...leg, org: leg.dst, dst: leg.org }];
}

interface DaysQuestion {
  legs: Leg[];
  days: string[];
}

/** On which of the days there are seats, for each direction. */
export async function findDays({ legs, days }: DaysQuestion) {
  const [startDate, endDate] = [days[0], days.at(-1)];
  const answers = await Promise.all(legs.map(leg => queryBatchCabin([{ ...leg, startDate, endDate }])));
  const [goDays = [], backDays = []] = answers.map(answer => {
    const found = new Set(answer?.flightInfos?.map(({ departDate }) => departDate));
    return days.filter(day => found.has(day));
  });
  return { goDays, backDays };
}
