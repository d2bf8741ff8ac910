import { getRescheduleFlightDetail } from '@/services/flight/changes';
import { getPriceSeat } from '@/services/flight/flight';
import { quietly } from '@/services/quietly';
import type { FlightBrand, FlightKey } from '@/services/types/flight/search';
import { PLUS_PROMO_CODES } from '@/utils/constants/fares';
import type { toSearch } from '../flight-change';

interface ChangeQuery {
  change: ReturnType<typeof toSearch>;
  /** The new flight, with the id of the original one. */
  flight: FlightKey & { flightId: number | string };
  /** Only for flights sold by seat. */
  seats?: { flightNo: string };
}

const withTip = (fares: FlightBrand[] = [], tip = '') => fares.map(fare => ({ ...fare, tip }));
const isForMembers = ({ promoCode = '' }: FlightBrand) => PLUS_PROMO_CODES.includes(promoCode.toUpperCase());

/** Loads the new flight with its fares and their notices. Seats have their own prices. */
export async function loadChange({ change, flight, seats }: ChangeQuery) {
  const { resultData: [found] = [], tip } = await getRescheduleFlightDetail({ ...change, flights: [flight] });
  if (!found?.journey) return;
  const journey = { ...found.journey, flightId: found.flightId };
  const brands = withTip(journey.brands, tip ?? found.tip);
  if (!seats) return { ...journey, brands };

  const sale = await quietly(() =>
    getPriceSeat({ ...change, ...flight, ...seats, onlyPrice: true, change: true }),
  );
  const { seatPrices = [], tip: seatTip } = sale.resultData ?? {};
  if (!seatPrices.length) return { ...journey, brands };
  return {
    ...journey,
    brands: [...brands.filter(isForMembers), ...withTip(seatPrices, sale.tip ?? seatTip)],
  };
}
