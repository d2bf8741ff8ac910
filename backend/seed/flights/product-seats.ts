import type { BatchCabinLeg } from '@/services/types/exchange';
import type { FlightJourney } from '@/services/types/flight/search';
import { type BookingClass, FAMILIES, type Fare, faresOf } from './fares';
import { findDepartures, findFare, isOnSale, type SalesBook, toLeg } from './journeys';
import { addDays, type Departure, departOn, flightsBetween } from './network';

/** Booking class of flight products, taken from the seats of the cheapest class. */
export const PRODUCT_CLASS = 'U';
const isClass = (code: string): code is BookingClass => code in FAMILIES;
const classOf = (cabin: string): BookingClass => (isClass(cabin) ? cabin : 'R');

/** Fixed price for winners of a ticket lottery. */
export const LOTTERY_FARE = { fareCode: 'CJ99', price: 99 };

const MAX_DAYS = 92;

/** Returns the normal fare whose seats the product uses. */
const fareFor = (departure: Departure, cabin: string, sales: SalesBook): Fare | undefined =>
  faresOf(departure, sales[departure.key]).find(
    fare => fare.bookingClass === classOf(cabin) && !fare.promoCode && !fare.ticketType && !fare.certified,
  );

/** Whether a product with these booking classes covers the seat. */
export const isProductSeat = ({ key, fare }: { key: string; fare: Fare }, cabins = [PRODUCT_CLASS]) =>
  findDepartures(key).every(departure => cabins.some(code => fareFor(departure, code, {})?.id === fare.id));

/** Returns direct flights of the airline with seats for a product, by day. */
export function findProductFlights(leg: BatchCabinLeg, sales: SalesBook): FlightJourney[] {
  const { org, dst, startDate = '', endDate = '', cabins, flightNo, count = 1 } = leg;
  const flights = flightsBetween(org, dst).filter(
    flight =>
      flight.carrier === 'QZ' && flight.operator === 'QZ' && (!flightNo || flight.flightNo === flightNo),
  );
  const found: FlightJourney[] = [];
  for (let day = 0; day < MAX_DAYS && startDate && addDays(startDate, day) <= endDate; day++) {
    for (const flight of flights) {
      const departure = departOn(flight, startDate, day);
      const seats = (cabins[0] ? cabins : [PRODUCT_CLASS]).flatMap(code => {
        const { left = 0 } = fareFor(departure, code, sales) ?? {};
        return left >= count ? { code, quantity: left >= 10 ? 'A' : String(left) } : [];
      });
      if (seats.length && isOnSale(departure)) found.push({ ...toLeg(departure), cabins: seats });
    }
  }
  return found;
}

interface ProductQuery {
  flightInfoKey?: string;
  /** Booking classes, separated by commas. */
  cabin?: string;
  promoCodes?: string[];
}

/** Returns the flight with only the fare that the product covers. */
export function toProductDetail(
  { flightInfoKey, cabin = PRODUCT_CLASS, promoCodes = [] }: ProductQuery,
  sales: SalesBook,
): FlightJourney | undefined {
  const [departure] = findDepartures(flightInfoKey);
  if (!departure || !isOnSale(departure)) return;
  for (const code of cabin.split(',')) {
    const fare = fareFor(departure, code, sales);
    const found = fare && findFare(`${departure.key}.${fare.id}`, sales);
    if (!found) continue;
    const { brand, journey } = found;
    const price = promoCodes.includes(LOTTERY_FARE.fareCode) ? LOTTERY_FARE.price : 0;
    const salePrices = brand.salePrices?.map(each => ({ ...each, price }));
    return { ...journey, brands: [{ ...brand, cabinCode: code, price, salePrices }] };
  }
}
