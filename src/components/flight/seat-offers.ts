import { getPriceSeat } from '@/services/flight/flight';
import type {
  FareJourney,
  FlightBrand,
  FlightDetailQuery,
  FlightJourney,
} from '@/services/types/flight/search';
import type { SeatPriceTier } from '@/services/types/flight/seats';
import { PLUS_PROMO_CODES } from '@/utils/constants/fares';
import { cheapestOf } from './fare-facts';

const isPlusFare = ({ promoCode }: FlightBrand) => PLUS_PROMO_CODES.includes(promoCode?.toUpperCase() ?? '');

export async function fetchSeatPrices(flight: Parameters<typeof getPriceSeat>[0]): Promise<SeatPriceTier[]> {
  const { resultData } = await getPriceSeat({ ...flight, onlyPrice: true });
  return resultData?.seatPrices ?? [];
}

/** Removes the fares of a flight that has separate offers. */
export function withoutFares<Offer extends FlightJourney | FareJourney>(offer: Offer): Offer {
  if (!offer.journeys?.length) return offer;
  return { ...offer, brands: undefined, cabins: undefined, journeys: offer.journeys.map(withoutFares) };
}

/** Replaces the offer without promotion by an offer of the seats. */
export function withSeatOffer(
  offers: FareJourney[],
  seats: SeatPriceTier[],
  flags: Pick<FareJourney, 'onePrice' | 'closeOnePrice'>,
): FareJourney[] {
  const plain = offers.findIndex(offer => !offer.promoCode);
  const offer = { ...cheapestOf(seats), ...flags, promoCode: '' };
  const seatOffer = { ...offer, journeys: [{ ...offer, brands: seats }] };
  return offers.map((other, index) => (index === plain ? seatOffer : other));
}

/** Replaces the fares of a flight that is sold by seat, except those for PLUS members, by the seat prices. */
export async function withSeatPrices<Leg extends FlightJourney>(
  leg: Leg,
  { shoppingKey, flightInfoKey }: FlightDetailQuery,
): Promise<Leg> {
  if (!leg.onePrice) return leg;
  const seats = await fetchSeatPrices({ shoppingKey, flightInfoKey, flightNo: leg.flightNo });
  if (!leg.brands?.length) return leg;
  return { ...leg, brands: [...leg.brands.filter(isPlusFare), ...seats] };
}
