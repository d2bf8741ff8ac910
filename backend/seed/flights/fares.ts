/*
 * Calculates the fares of a departure and the seats left for each. All prices start from the
 * distance: it gives the full fare, a share of that gives the lowest fare, and the other fares are
 * derived from one of the two. `faresOf` collects plain, promoted and special prices, then adds
 * ids and seats and drops what is sold out. Nothing is stored here. Random parts are seeded with
 * the flight, so the same departure gets the same prices until the days left before it or its
 * sales change.
 */
import type { CabinClass, TicketType } from '@/services/types/flight/search';
import { DAY } from '@/utils/constants/durations';
import { type Departure, type Feature, seededRandom } from './network';

/** Fare families by booking class. `refund` and `change` are fees relative to the price. */
export const FAMILIES = {
  R: { cabin: 'Y', name: '轻享经济舱', english: 'Economy Light', refund: 0.6, change: 0.4, kilos: 0 },
  M: { cabin: 'Y', name: '畅享经济舱', english: 'Economy Standard', refund: 0.3, change: 0.15, kilos: 20 },
  Y: { cabin: 'Y', name: '尊享经济舱', english: 'Economy Flex', refund: 0.05, change: 0, kilos: 30 },
  W: { cabin: 'W', name: '超级经济舱', english: 'Premium Economy', refund: 0.2, change: 0.1, kilos: 30 },
  C: { cabin: 'C', name: '公务舱', english: 'Business', refund: 0.1, change: 0.05, kilos: 40 },
} satisfies Record<string, Family>;

/**
 * Used with `satisfies`, which checks the entries but keeps their exact keys, so that
 * `BookingClass` can be derived from them.
 */
interface Family {
  cabin: CabinClass;
  name: string;
  english: string;
  refund: number;
  change: number;
  /** Checked baggage in kilograms. */
  kilos: number;
}

/** Points per yuan. */
const POINTS: Record<CabinClass, number> = { Y: 1, W: 1.5, C: 2 };
/**
 * Rounds to whole points: 930 yuan give 930 points in economy and 1395 in premium economy.
 */
export const pointsFor = (price: number, cabin: CabinClass = 'Y') => Math.round(price * POINTS[cabin]);

/**
 * A new family extends this type, and then also needs an entry in the table of seats in `quota`.
 */
export type BookingClass = keyof typeof FAMILIES;

/**
 * The `id` has to be unique within a flight, because `findFare` takes the first fare that matches.
 */
export interface Fare {
  /** Last part of its `pricePointUUID`. */
  id: string;
  /**
   * Several fares can have the same class. They then draw on the same seats.
   */
  bookingClass: BookingClass;
  /** Empty for normal fares. */
  promoCode: string;
  /**
   * A multiple of ten, as each price is either rounded to tens or a rounded one plus or minus a
   * multiple of ten.
   */
  price: number;
  /** Seats left. 10 means 10 or more. */
  left: number;
  /** Only for certified members. */
  certified?: boolean;
  /** Seat category, on flights with seat prices. */
  seatSaleRule?: string;
  /** Only found by searches of this type. */
  ticketType?: TicketType;
}

/** Sold tickets and seats of a flight. */
export interface Sales {
  /** Number of tickets by booking class. */
  tickets: Partial<Record<BookingClass, number>>;
  /** Such as "31A". */
  seats: string[];
}

/**
 * Halves go up, so 925 becomes 930.
 */
const roundToTens = (price: number) => Math.round(price / 10) * 10;

/** Today's date in the local time zone, which is also the app's. */
export const today = () => {
  // `toISOString` prints UTC, so the time is first shifted by the local offset. In UTC+8 the
  // offset is -480 minutes: 17:00 UTC on 30 July becomes 01:00 on 31 July, which is the local
  // date.
  const now = new Date();
  return new Date(now.getTime() - now.getTimezoneOffset() * 60_000).toISOString().slice(0, 10);
};

/** Full economy fare, the base of all discounts. */
export const fullFare = ({ kilometres, from, to }: Departure) =>
  roundToTens((420 + kilometres * 0.95) * (from.countryCode === to.countryCode ? 1 : 1.3));

/** Returns the lowest fare. It is higher at weekends, in holidays, at noon and shortly before the flight. */
function lowestFare(departure: Departure) {
  const { key, departDate, departs, carrier, features } = departure;
  // A date without a time is parsed as midnight UTC. That is why the UTC getters are used below,
  // as local ones could return the day before.
  const day = new Date(departDate);
  // Both dates are midnight UTC, so this is a whole number, and 0 on the day of departure.
  const daysAhead = (day.getTime() - Date.parse(today())) / DAY;
  // The share of the full fare. Day 0 and 5 are Sunday and Friday, the months are January,
  // February, July and August, and `departs` lies between 9:00 and 19:00. For example, a random
  // number of 0.5 on a Tuesday in July at 10:00, ten days ahead, gives 0.2 + 0.15 + 0.06 + 0.05 +
  // 0.1 = 0.56.
  const share =
    0.2 +
    0.3 * seededRandom(key) +
    ([0, 5].includes(day.getUTCDay()) ? 0.08 : 0) +
    ([0, 1, 6, 7].includes(day.getUTCMonth()) ? 0.06 : 0) +
    (departs > 540 && departs < 1140 ? 0.05 : 0) +
    (daysAhead < 2 ? 0.2 : daysAhead < 7 ? 0.1 : daysAhead < 21 ? 0.03 : 0) +
    (carrier === 'DQ' ? 0.05 : 0) +
    (features.includes('cheapComfort') ? 0.15 : 0);
  // The surcharges can add up to more than 1, so the cap keeps the lowest fare below the full one.
  // With a full fare of 1370 and a share of 0.4, the result is 548, rounded to 550.
  return roundToTens(fullFare(departure) * Math.min(share, 0.95));
}

/** Seat categories from back to front. The first two don't include seat selection. */
export const SEAT_TIERS = [
  {
    seatSaleRule: 'EC1',
    bookingClass: 'R',
    price: 1,
    more: 0,
    title: '经济舱·随机座',
    english: 'Economy, any seat',
  },
  {
    seatSaleRule: 'EC1CS',
    bookingClass: 'R',
    price: 1,
    more: 30,
    title: '经济舱·随机座含餐',
    english: 'Any seat with a meal',
  },
  {
    seatSaleRule: 'EC2',
    bookingClass: 'R',
    price: 1.05,
    more: 20,
    title: '经济舱后排',
    english: 'Economy, back',
  },
  {
    seatSaleRule: 'EC3',
    bookingClass: 'M',
    price: 1.12,
    more: 50,
    title: '经济舱中排',
    english: 'Economy, middle',
  },
  {
    seatSaleRule: 'EC4',
    bookingClass: 'M',
    price: 1.2,
    more: 90,
    title: '经济舱前排',
    english: 'Economy, front',
  },
  {
    seatSaleRule: 'WC1',
    bookingClass: 'W',
    price: 1.5,
    more: 100,
    title: '超级经济舱',
    english: 'Premium economy',
  },
  { seatSaleRule: 'BC1', bookingClass: 'C', price: 2.6, more: 300, title: '公务舱', english: 'Business' },
] as const;

export const isSoldBySeat = ({ features }: Departure) =>
  features.some(feature => ['seatPriced', 'seatPricesListed', 'plusSeats'].includes(feature));

/**
 * A fare before its seats are counted. The `id` is only set here if the default one in `faresOf`
 * would not be unique.
 */
type Price = Omit<Fare, 'left' | 'id'> & { id?: string };

function plainPrices(departure: Departure, lowest: number): Price[] {
  if (isSoldBySeat(departure)) {
    // Tiers share booking classes, so the `seatSaleRule` serves as the id. With a lowest fare of
    // 550, "EC1" costs 550 and "EC3" 550 * 1.12 + 50 = 666, rounded to 670.
    return SEAT_TIERS.map(({ seatSaleRule, bookingClass, price, more }) => ({
      id: seatSaleRule,
      bookingClass,
      promoCode: '',
      price: roundToTens(lowest * price + more),
      seatSaleRule,
    }));
  }
  const { features } = departure;
  // A lowest fare of 550 gives 676, rounded to 680. The flexible fare below is at least 100 more,
  // which matters when the lowest fare is already close to the full one.
  const standard = roundToTens(lowest * 1.12 + 60);
  const economy: Price[] = [
    { bookingClass: 'R', promoCode: '', price: lowest },
    { bookingClass: 'M', promoCode: '', price: standard },
    { bookingClass: 'Y', promoCode: '', price: Math.max(fullFare(departure), standard + 100) },
  ];
  if (features.includes('certified')) {
    // Needs its own id, as it would otherwise be "R" like the normal light fare.
    economy.unshift({ id: 'V', bookingClass: 'R', promoCode: '', price: lowest - 30, certified: true });
  }
  // With `cheapComfort`, premium economy has to stay below the lowest economy fare. Otherwise 550
  // gives 925, rounded to 930.
  const comfort = features.includes('cheapComfort') ? lowest - 40 : roundToTens(lowest * 1.5 + 100);
  const business: Price = { bookingClass: 'C', promoCode: '', price: roundToTens(lowest * 2.6 + 300) };
  if (features.includes('businessOnly')) return [business];
  return [...economy, { bookingClass: 'W', promoCode: '', price: comfort }, business];
}

/** Promotion codes by feature. */
const PROMOTED: Partial<Record<Feature, string[]>> = {
  offers: ['PL12', 'ZXRZHYJ'],
  hotel: ['UHT'],
  plus: ['PLN12', 'PL13', 'PL01'],
  plusSeats: ['PL12', 'PL13'],
};

function promotedPrices(departure: Departure, lowest: number): Price[] {
  const { features, operator, flightNo, from, to } = departure;
  if (operator !== 'QZ' || features.includes('businessOnly')) return [];
  if (from.countryCode !== 'CN' || to.countryCode !== 'CN') return [];
  const codes = features.flatMap(feature => PROMOTED[feature] ?? []);
  // About 30% of the flights without features get this offer too. The seed is the flight number
  // without the date, so a flight has it on all days or on none.
  if (!features.length && seededRandom(`plus${flightNo}`) < 0.3) codes.push('PL12');
  const prices: Record<string, Price> = {
    PL12: { bookingClass: 'R', promoCode: 'PL12', price: roundToTens(lowest * 0.9) },
    PLN12: { bookingClass: 'R', promoCode: 'PLN12', price: roundToTens(lowest * 0.9) },
    PL13: { bookingClass: 'M', promoCode: 'PL13', price: roundToTens(lowest * 1.12 + 60) - 50 },
    PL01: { bookingClass: 'R', promoCode: 'PL01', price: lowest - 10 },
    ZXRZHYJ: { bookingClass: 'R', promoCode: 'ZXRZHYJ', price: lowest - 20 },
    UHT: { bookingClass: 'M', promoCode: 'UHT', price: roundToTens(lowest * 1.12 + 60) + 190 },
  };
  // The result follows the order of the codes. A code without a price would be skipped.
  return codes.flatMap(code => prices[code] ?? []);
}

/** Fares for disabled soldiers, police officers and regional discounts. */
function specialPrices(departure: Departure): Price[] {
  const { from, to, operator, features } = departure;
  if (operator !== 'QZ' || features.includes('businessOnly')) return [];
  if (from.countryCode !== 'CN' || to.countryCode !== 'CN') return [];
  // These fares are shares of the full fare, so they don't change with the season or the days
  // left.
  const full = fullFare(departure);
  return [
    { id: 'GM', bookingClass: 'M', promoCode: '', price: roundToTens(full * 0.5), ticketType: 'POLICE' },
    { id: 'YD', bookingClass: 'M', promoCode: '', price: roundToTens(full * 0.4), ticketType: 'UPGRADE' },
    { bookingClass: 'M', promoCode: 'AREAPKX25', price: roundToTens(full * 0.25), ticketType: 'QYZK' },
    { bookingClass: 'M', promoCode: 'AREAPKX50', price: roundToTens(full * 0.5), ticketType: 'QYZK' },
  ];
}

/** Initial number of seats in a booking class. */
function quota({ key, features }: Departure, bookingClass: BookingClass) {
  // Comes before the random number, so these flights start with two seats in each class. Other
  // flights with features get one extra seat, so that no class starts out empty: business has 1 to
  // 12 seats there, and 0 to 11 on flights without features.
  if (features.includes('lastSeats')) return 2;
  const most = { R: 16, M: 60, Y: 90, W: 24, C: 12 }[bookingClass];
  return Math.floor(seededRandom(`${bookingClass}${key}`) * most) + Math.min(features.length, 1);
}

/** Returns all fares of a flight. */
export function faresOf(departure: Departure, sales?: Sales): Fare[] {
  const lowest = lowestFare(departure);
  const seats: Partial<Record<BookingClass, number>> = {};
  return [
    ...plainPrices(departure, lowest),
    ...promotedPrices(departure, lowest),
    ...specialPrices(departure),
  ].flatMap(price => {
    const { bookingClass, promoCode } = price;
    // Calculated once for each booking class, so all fares of a class show the same number and a
    // ticket sold at one of them reduces the others too.
    seats[bookingClass] ??= quota(departure, bookingClass) - (sales?.tickets[bookingClass] ?? 0);
    const left = seats[bookingClass];
    // For example "PL12-R" with a code and "R" without.
    const id = price.id ?? (promoCode ? `${promoCode}-${bookingClass}` : bookingClass);
    // Sold-out fares are left out entirely, so callers never see a fare with 0 seats.
    return left > 0 ? { ...price, id, left } : [];
  });
}
