import type { TripCouponStatus } from '@/services/types/flight/trips';

const HOUR = 3600_000;
const DAY = 24 * HOUR;

/** City, airport and terminal of the airports that the sample trips touch. */
const AIRPORTS: Record<string, [city: string, airport: string, english: string, terminal?: string]> = {
  KMG: ['昆明', '长水', 'Kunming Changshui', 'T1'],
  PKX: ['北京', '大兴', 'Beijing Daxing'],
  LJG: ['丽江', '三义', 'Lijiang Sanyi', 'T2'],
  SYX: ['三亚', '凤凰', 'Sanya Phoenix', 'T1'],
  SHA: ['上海', '虹桥', 'Shanghai Hongqiao', 'T2'],
  CAN: ['广州', '白云', 'Guangzhou Baiyun', 'T2'],
  TFU: ['成都', '天府', 'Chengdu Tianfu', 'T2'],
  JHG: ['西双版纳', '嘎洒', 'Xishuangbanna'],
};

/** Number, airports, local times, aircraft and fare. */
const FLIGHTS = `
5918 KMG LJG 07:10 08:10 737-800 520
5741 KMG CAN 07:45 10:00 A320neo 890
5802 KMG PKX 08:05 11:30 A330-300 1480
5807 KMG SHA 09:20 12:20 A320neo 1260
5833 KMG TFU 10:30 12:00 737-800 640
5801 PKX KMG 12:50 16:30 A330-300 1480
5834 TFU KMG 13:05 14:35 737-800 640
6021 KMG SYX 13:45 15:35 737-800 780
6022 SYX KMG 16:35 18:25 737-800 780
5695 KMG JHG 17:20 18:20 A320neo 460
5808 SHA KMG 18:30 22:00 A320neo 1260
5696 JHG KMG 19:10 20:10 A320neo 460
5917 LJG KMG 19:40 20:40 737-800 520
5742 CAN KMG 20:50 23:15 A320neo 890`
  .trim()
  .split('\n')
  .map(line => {
    const [flightNo = '', from = '', to = '', departTime = '', arrivalTime = '', planeType, fare] =
      line.split(' ');
    return { flightNo, from, to, departTime, arrivalTime, planeType, fare: Number(fare) };
  });

type Flight = (typeof FLIGHTS)[number];

/** A ticket of a traveller for one flight. */
export interface BookedTrip extends Omit<Flight, 'from' | 'to'> {
  /** 13 digits. */
  ticketNo: string;
  pnrCode: string;
  travellerName: string;
  status: TripCouponStatus;
  /** "yyyy-MM-dd" at the airport. */
  departDate: string;
  departsAt: number;
  minutes: number;
  org: Place;
  dst: Place;
}

interface Place {
  airportCode: string;
  cityName: string;
  airportName: string;
  terminal: string;
  english: { cityName: string; airportName: string };
}

const placeOf = (airportCode: string): Place => {
  const [cityName = '', name = '', english = '', terminal = '--'] = AIRPORTS[airportCode] ?? [];
  const [englishCity = ''] = english.split(' ');
  return {
    airportCode,
    cityName,
    airportName: cityName + name,
    terminal,
    english: { cityName: englishCity, airportName: english },
  };
};

/** The day in China, so many days from now. */
const dayIn = (days: number) => new Date(Date.now() + 8 * HOUR + days * DAY).toISOString().slice(0, 10);
const at = (day: string, time: string) => Date.parse(`${day}T${time}:00+08:00`);

function book(travellerName: string, flightNo: string, days: number, status: TripCouponStatus): BookedTrip {
  const flight = FLIGHTS.find(each => each.flightNo === flightNo);
  if (!flight) throw new Error(`no flight ${flightNo}`);
  const { from, to, ...rest } = flight;
  const departDate = dayIn(days);
  const departsAt = at(departDate, flight.departTime);
  const serial = Number(flightNo) * 1000 + days + 500;
  return {
    ...rest,
    ticketNo: `638${String(2_400_000_000 + serial * 97).slice(0, 10)}`,
    pnrCode: (serial * 7919).toString(36).slice(-6).toUpperCase().padStart(6, 'N'),
    travellerName,
    status,
    departDate,
    departsAt,
    minutes: (at(departDate, flight.arrivalTime) - departsAt) / 60_000,
    org: placeOf(from),
    dst: placeOf(to),
  };
}

/** Flight and days from today. Somebody else may travel. */
const UPCOMING: [flightNo: string, days: number, status: TripCouponStatus, travellerName?: string][] = [
  ['5918', 1, 'C', '林建国'],
  ['5802', 1, 'O'],
  ['5801', 5, 'O'],
  ['6021', 15, 'R'],
  ['6021', 16, 'O'],
  ['6022', 20, 'E'],
  ['6022', 21, 'O'],
  ['5807', 34, 'V'],
];

/** A flight to and fro every few weeks, the latest first. */
const ROUND_TRIPS = [
  '5918 5917',
  '5802 5801',
  '5695 5696',
  '5807 5808',
  '5833 5834',
  '6021 6022',
  '5741 5742',
];

function createPast(travellerName: string): BookedTrip[] {
  return Array.from({ length: 16 }, (_, index) => {
    const [there = '', back = ''] = (ROUND_TRIPS[index % ROUND_TRIPS.length] ?? '').split(' ');
    const daysAgo = 12 + index * 34;
    return [
      book(travellerName, back, 10 - daysAgo, index === 4 ? 'E' : 'F'),
      book(travellerName, there, -daysAgo, index === 7 ? 'R' : 'F'),
    ];
  }).flat();
}

/** The last two flights that have left: one is in the air, the other has arrived. */
function createToday(travellerName: string): BookedTrip[] {
  const left = [-1, 0]
    .flatMap(day => FLIGHTS.map(({ flightNo }) => book(travellerName, flightNo, day, 'F')))
    .filter(({ departsAt }) => departsAt < Date.now());
  const [arrived] = left.filter(trip => trip.departsAt + trip.minutes * 60_000 < Date.now()).slice(-1);
  const [flying] = left.slice(-1);
  return [arrived, flying && { ...flying, status: 'L' as const }].filter(trip => !!trip);
}

const isOver = ({ status }: BookedTrip) => Number('FRVE'.includes(status));

/** Of a member who flies a lot. The next flight is the first, what is over comes last. */
export const createTrips = (travellerName: string) => ({
  upcoming: [
    ...createToday(travellerName),
    ...UPCOMING.map(([flightNo, days, status, name = travellerName]) => book(name, flightNo, days, status)),
  ].sort((one, other) => isOver(one) - isOver(other)),
  past: createPast(travellerName),
});
