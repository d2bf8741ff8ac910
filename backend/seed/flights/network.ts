import { DAY, MINUTE } from '@/utils/constants/durations';
import { PLACES, type Place, utcOffsetOf } from './airports';

/** The airline and its parent airline. */
export type Carrier = 'QZ' | 'DQ';

/** Special feature of a flight. */
export type Feature = keyof typeof SHOWCASE;

/** A daily flight. Times are minutes since midnight, local time. */
export interface Flight {
  flightNo: string;
  carrier: Carrier;
  operator: Carrier;
  from: Place;
  to: Place;
  departs: number;
  minutes: number;
  kilometres: number;
  planeType: string;
  features: Feature[];
}

/**
 * Examples of all kinds of flights, daily under the same number: Beijing to Shanghai 5101 to 5151, to Kunming 5201 to
 * 5247. Other flights only have the more common features.
 */
const SHOWCASE = {
  /** Offers without a code, with "PL12", and with "ZXRZHYJ", which can't be booked. */
  offers: 'QZ5103 QZ5203',
  /** A fare for certified members. */
  certified: 'QZ5105 QZ5205',
  /** With seat prices. */
  seatPriced: 'QZ5107 QZ5207',
  /** With seat prices, but listed like normal fares. */
  seatPricesListed: 'QZ5109 QZ5209',
  /** Operated by the parent airline. */
  shared: 'QZ5111 QZ5211',
  /** Waiting list only. */
  waiting: 'QZ5115 QZ5215',
  /** Fares with a hotel night. */
  hotel: 'QZ5117 QZ5217',
  /** Without a seat map. */
  noSeatMap: 'QZ5119 QZ5219',
  /** With a stopover. */
  stop: 'QZ5121 QZ5221',
  /** With a free meal and more tags than fit on a line. */
  freeMeal: 'QZ5125 QZ5225',
  /** Two kinds of offers for PLUS members. */
  plus: 'QZ5127 QZ5227',
  /** Premium economy is the cheapest cabin. */
  cheapComfort: 'QZ5129 QZ5229',
  /** With seat prices and fares for PLUS members. */
  plusSeats: 'QZ5131 QZ5231',
  /** Fares with a travel package. */
  packages: 'QZ5135 QZ5235',
  /** Few seats left. */
  lastSeats: 'QZ5137 QZ5237',
  /** Only business class. */
  businessOnly: 'QZ5139 QZ5239',
};

/** Flights with fixed numbers: airports, local times, aircraft. */
const REGULARS = `
5918 KMG LJG 07:10 08:10 737-800
5741 KMG CAN 07:45 10:00 A320neo
5802 KMG PKX 08:05 11:30 A330-300
5807 KMG SHA 09:20 12:20 A320neo
5833 KMG TFU 10:30 12:00 737-800
5801 PKX KMG 12:50 16:30 A330-300
5834 TFU KMG 13:05 14:35 737-800
6021 KMG SYX 13:45 15:35 737-800
6022 SYX KMG 16:35 18:25 737-800
5695 KMG JHG 17:20 18:20 A320neo
5808 SHA KMG 18:30 22:00 A320neo
5696 JHG KMG 19:10 20:10 A320neo
5917 LJG KMG 19:40 20:40 737-800
5742 CAN KMG 20:50 23:15 A320neo`;

/**
 * Routes and their number of daily flights. Flight numbers are assigned in this order, so add new routes at the end.
 */
const ROUTES = `
BJS SHA26 KMG24 CAN9 SZX8 CTU8 HGH6 CKG6 SIA6 SYX10 HAK4 XMN4 NKG3 WUH4 CSX4 URC4 HRB10 LJG3 KWE3 KWL2 NNG3 FOC3 DLC3 NGB2 WNZ2 LXA2 LHW3 INC2 XNN2 HET2 BAV2 HLD2 DNH1 KHG1 DLU1 JHG2 JZH1 DYG1 ZUH2 SWA2 YIH1 MIG1 CGQ3 SHE3 TAO3 KHN2 HFE2
KMG SHA8 CAN6 SZX6 CTU8 CKG6 SIA5 HGH5 NKG4 WUH4 CSX4 CGO4 TAO2 XMN3 FOC2 HAK3 SYX3 KWE4 KWL2 NNG4 TSN2 TNA2 DLC1 SHE1 CGQ1 HRB1 URC2 LHW2 INC1 XNN2 HET1 TYN2 SJW2 HFE2 KHN2 NGB2 WNZ2 WUX2 LXA2 LJG8 DLU4 JHG10 LUM6 TCZ5 DIG3 BSD3 SYM3 LNJ3 JZH1 MIG2 YIH1 DYG1 ZUH2 SWA1 YNT1 WEH1 BAV1 HLD1 DNH1 KHG1 XUZ1 LYA1
SHA CAN8 SZX8 CTU6 CKG5 SIA5 SYX8 HAK2 XMN4 CSX3 KWL2 KWE2 HRB8 SHE3 CGQ2 DLC3 TAO3 URC2 LJG2 JHG1 LHW2
CAN CTU5 CKG4 SIA3 HGH4 NKG3 WUH3 CGO3 HRB4 SHE2 SYX5
SZX CTU4 CKG3 SIA2 HGH3 NKG3 HRB1
CTU SYX2 HRB1 LXA3 JZH3 XMN2 URC2
SIA SYX5 HRB5 CTU3 URC3 HGH3 XMN2
CGO SYX5 HRB5 CKG3 XMN2
NKG SYX5 HRB5
HGH SYX5 HRB5
WUH SYX5 HRB5
TAO SYX1 HRB2
KMG BKK3 CNX2 HKT1 SIN2 KUL2 VTE2 RGN2 PNH1 HAN1 SGN2 HKG2 MFM1 DPS1 KTM1 CMB1 MLE1 DXB1 SEL1 OSA1 TYO1
BJS BKK3 SIN2 HKG4 TYO3 OSA2 SEL3 SYD1 LON1 PAR1 DXB1 HKT1 KUL1
SHA BKK3 SIN2 HKG4 TYO4 OSA3 SEL3 MFM1 PAR1 HKT1 DPS1`;

// A local reference is faster in tests, where the price calendar calls this a million times.
const { imul } = Math;

/** Returns a pseudorandom number from 0 to 1 for a seed. */
export function seededRandom(text: string) {
  let hash = 2166136261;
  for (let at = 0; at < text.length; at++) hash = imul(hash ^ text.charCodeAt(at), 16777619);
  hash = imul(hash ^ (hash >>> 15), 2246822507);
  hash = imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

export function kilometresBetween(one: Place, other: Place) {
  const [north, east, otherNorth, otherEast] = [...one.position, ...other.position].map(
    degrees => (degrees * Math.PI) / 180,
  ) as [number, number, number, number];
  const cosine =
    Math.sin(north) * Math.sin(otherNorth) +
    Math.cos(north) * Math.cos(otherNorth) * Math.cos(east - otherEast);
  return Math.max(150, Math.round(6371 * Math.acos(Math.min(1, cosine))));
}

const roundToFives = (minutes: number) => Math.round(minutes / 5) * 5;
const readTime = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3));

function planeFor(kilometres: number, flightNo: string) {
  if (kilometres > 5000) return 'A330-300';
  if (kilometres > 1800 && seededRandom(`wide${flightNo}`) > 0.6) return 'A330-300';
  return seededRandom(`plane${flightNo}`) > 0.5 ? 'A320neo' : '737-800';
}

const featuresOf = (flightNo: string) =>
  (Object.keys(SHOWCASE) as Feature[]).filter(feature => SHOWCASE[feature].includes(flightNo));

const airportsOf = (cityCode: string) => PLACES.filter(place => place.cityCode === cityCode);

function createFlight(number: number, [from, to]: [Place, Place], departs: number, carrier: Carrier): Flight {
  const flightNo = `${carrier}${number}`;
  const kilometres = kilometresBetween(from, to);
  const features = featuresOf(flightNo);
  const stop = features.includes('stop') ? 75 : 0;
  return {
    flightNo,
    carrier,
    operator: features.includes('shared') ? 'DQ' : carrier,
    from,
    to,
    departs,
    // Flights to the west take longer because of the wind.
    minutes: roundToFives(35 + kilometres / 13.5 + (from.position[1] - to.position[1]) / 2) + stop,
    kilometres,
    planeType: planeFor(kilometres, flightNo),
    features,
  };
}

function createRegulars(): Flight[] {
  return REGULARS.trim()
    .split('\n')
    .flatMap(line => {
      const [number, from, to, departTime = '', arrivalTime = '', planeType = ''] = line.split(' ');
      const ends = [from, to].flatMap(code => PLACES.filter(({ airportCode }) => airportCode === code));
      const departs = readTime(departTime);
      const flight = createFlight(Number(number), ends as [Place, Place], departs, 'QZ');
      return { ...flight, minutes: readTime(arrivalTime) - departs, planeType };
    });
}

/**
 * Distributes the flights of each route over the day, in both directions. Busy routes start at a round number and
 * include flights of the parent airline.
 */
function createTimetable() {
  const timetable = createRegulars();
  const taken = new Set(timetable.map(({ flightNo }) => flightNo));
  let next = 5101;
  for (const line of ROUTES.trim().split('\n')) {
    const [hub = '', ...destinations] = line.split(' ');
    for (const destination of destinations) {
      const [near, far] = [airportsOf(hub), airportsOf(destination.slice(0, 3))];
      const often = Number(destination.slice(3));
      if (often > 20) next = Math.floor((next + 98) / 100) * 100 + 1;
      for (let index = 0; index < often; index++, next += 2) {
        while (taken.has(`QZ${next}`) || taken.has(`QZ${next + 1}`)) next += 2;
        const ends = [near[index % near.length], far[(index >> 1) % far.length]] as [Place, Place];
        const carrier = often > 3 && index % 5 === 1 && index > 4 ? 'DQ' : 'QZ';
        const leaves = (share: number, number: number) =>
          roundToFives(400 + ((index + share) / often) * 930 + seededRandom(`leaves${number}`) * 25);
        timetable.push(createFlight(next, ends, leaves(0, next), carrier));
        timetable.push(
          createFlight(next + 1, ends.toReversed() as [Place, Place], leaves(0.5, next + 1), carrier),
        );
      }
    }
  }
  return timetable.sort((one, other) => one.departs - other.departs);
}

const TIMETABLE = createTimetable();
const BY_NUMBER = new Map(TIMETABLE.map(flight => [flight.flightNo, flight]));
const BY_ROUTE: Record<string, Flight[]> = {};
for (const flight of TIMETABLE) {
  const route = `${flight.from.cityCode}-${flight.to.cityCode}`;
  BY_ROUTE[route] = [...(BY_ROUTE[route] ?? []), flight];
}

/** Direct flights between two cities, by time of day. */
export const flightsBetween = (from: string, to: string) => BY_ROUTE[`${from}-${to}`] ?? [];

export const findFlight = (flightNo: string) => BY_NUMBER.get(flightNo);

/** A flight on a certain day. `key` is "QZ5802.2026-07-31". */
export interface Departure extends Flight {
  key: string;
  departDate: string;
  departTime: string;
  arrivalDate: string;
  arrivalTime: string;
  leavesAt: number;
  landsAt: number;
}

export const daysBetween = (date: string, later: string) => (Date.parse(later) - Date.parse(date)) / DAY;
export const addDays = (date: string, days: number) =>
  new Date(Date.parse(date) + days * DAY).toISOString().slice(0, 10);

/** Returns the flight on a date, or `days` later. */
export function departOn(flight: Flight, date: string, days = 0): Departure {
  const { flightNo, from, to, departs, minutes } = flight;
  const local = Date.parse(date) + days * DAY + departs * MINUTE;
  const leavesAt = local - utcOffsetOf(from) * 60 * MINUTE;
  const landsAt = leavesAt + minutes * MINUTE;
  const [departDate = '', departTime = ''] = new Date(local).toISOString().split(/[T.]/);
  const [arrivalDate = '', arrivalTime = ''] = new Date(landsAt + utcOffsetOf(to) * 60 * MINUTE)
    .toISOString()
    .split(/[T.]/);
  return {
    ...flight,
    key: `${flightNo}.${departDate}`,
    departDate,
    departTime: departTime.slice(0, 5),
    arrivalDate,
    arrivalTime: arrivalTime.slice(0, 5),
    leavesAt,
    landsAt,
  };
}
