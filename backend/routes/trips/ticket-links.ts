import type { TripFlight, TripTicket } from '@/services/types/flight/trips';
import type { TicketSegmentInfo } from '@/services/types/ticket-link';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { findPlace, fullNameOf, PLACES, type Place } from '../../seed/flights/airports';
import { journeyOf } from '../../seed/tickets/records';
import type { Account } from '../../world';
import { boardingNumberOf, findPastTrips, findTickets, toTripTicket } from '../tickets/issued';

const ofOrder = (orderNo: string) => (account: Account) =>
  account.ticketOrders.find(order => order.orderNo === orderNo)?.passengers[0]?.tickets[0]?.ticketNo;
const ofTrip = (status: string) => (account: Account) =>
  account.trips.upcoming.find(trip => trip.status === status)?.ticketNo;

/** Links that Lin and her father got by SMS: /ticket-info?link=bW7Qx2 */
const LINKS: Partial<Record<string, (account: Account) => string | undefined>> = {
  /** A flight tomorrow, with extras for sale. */
  bW7Qx2: ofOrder('KV7004'),
  /** A connection whose first flight has departed. */
  cN4Kt8: ofOrder('KV7016'),
  /** Her father's ticket, checked in. */
  fH2Rm5: ofOrder('KV7019'),
  /** A flight in some weeks. */
  sY9Lp3: ofOrder('KV7003'),
  /** A flight with a stopover. */
  wE5Tb7: ofOrder('KV7015'),
  aJ6Vd1: ofTrip('L'),
};

/** Shows a ticket by its link. The user must enter the end of the passenger's document number. */
export function ticketLinkRoutes({ answer, world }: Backend) {
  answer('POST /api/ticket/flight/ticket', ({ payload: { link, idCardSuffix } }) => {
    const [lin] = world.accounts;
    const ticketNo = lin && Object.hasOwn(LINKS, link) && LINKS[link]?.(lin);
    if (!ticketNo) return [];
    const [issued] = findTickets(world, { ticketNo });
    const [ticket] = issued ? [toTripTicket(issued)] : findPastTrips(world, { ticketNo });
    const { docId = lin.member.memberVerifyDO?.idNumber ?? '' } =
      issued?.passenger.passengerInfo.documentInfo ?? {};
    if (docId.slice(-6) !== idCardSuffix.toUpperCase())
      throw new Refusal(
        'ticket.document.mismatch',
        '证件号后六位不正确，请核对后重试',
        'These aren’t the last 6 characters of the document. Please check them.',
      );
    return (ticket?.flights ?? []).map((flight, index) => {
      const booked = issued?.tickets[index];
      const { stopInfos = [] } = (booked && journeyOf(issued.order, booked)) ?? {};
      return toSegment(ticket, flight, {
        idNumber: docId,
        seatNumber: booked?.seatNo,
        stops: stopInfos.flatMap(({ cityName }) => PLACES.find(place => place.cityName === cityName) ?? []),
      });
    });
  });
}

type Status = [letter: string, name: string, english: string];
const ISSUED: Status = ['O', '已出票', 'Issued'];
const USED: Status = ['F', '已到达', 'Arrived'];
const STATUS: Partial<Record<string, Status>> = {
  'CHECKED IN': ['C', '已值机', 'Checked in'],
  BOARDING: ['L', '舱门已关闭', 'Doors closed'],
  USED,
  USEDFLOWN: USED,
  REFUNDED: ['R', '已退票', 'Refunded'],
  EXCHANGED: ['E', '已改期', 'Changed'],
  VOID: ['V', '已作废', 'Void'],
};
const PASSENGER: Record<string, [name: string, english: string]> = {
  ADT: ['成人', 'Adult'],
  CHD: ['儿童', 'Child'],
  INF: ['婴儿', 'Infant'],
};

/** Travel guides by destination. */
const GUIDES: Partial<Record<string, [picture: string, articleId: number]>> = {
  LJG: ['lijiang', 82002],
  SYX: ['sanya', 82003],
  CTU: ['chengdu', 82006],
  TFU: ['chengdu', 82006],
};

function toSegment(
  { ticketNo = '', passengerName, passengerType = 'ADT' }: Partial<TripTicket> = {},
  flight: TripFlight,
  { idNumber, seatNumber = '????', stops }: { idNumber: string; seatNumber?: string; stops: Place[] },
): TicketSegmentInfo {
  const { flightNo = '', boardingGate = '????', orgAirport, dstAirport, segmentStatus = '' } = flight;
  const [couponStatus, statusName, englishStatus] = STATUS[segmentStatus] ?? ISSUED;
  const [type, englishType] = PASSENGER[passengerType] ?? ['成人', 'Adult'];
  const [from, to] = [nameOf(orgAirport?.airportCode), nameOf(dstAirport?.airportCode)];
  const isSeated = 'CLF'.includes(couponStatus);
  const [picture, articleId] = GUIDES[dstAirport?.airportCode ?? ''] ?? [];
  return bilingual<TicketSegmentInfo>(
    {
      chineseName: passengerName,
      idNumber: idNumber.replace(/(?<=^.{4}).*(?=.{4}$)/, hidden => '*'.repeat(hidden.length)),
      passengerTypeDesc: type,
      ticketNumber: ticketNo,
      carrier: flightNo.slice(0, 2),
      flightNumber: flightNo.slice(2),
      flightDate: flight.departDate,
      departureTime: flight.departTime,
      arrivedTime: flight.arrivalTime,
      departureAirport: from[0],
      arrivedAirport: to[0],
      departureCode: orgAirport?.airportCode,
      arrivedCode: dstAirport?.airportCode,
      totalTime: flight.flightTime,
      stopOverCitys: stops.map(({ cityName }) => cityName),
      couponStatus,
      couponStatusDesc: statusName,
      statusDesc: isSeated ? '已值机' : '未值机',
      seatNumber,
      gateNumber: boardingGate,
      sequence: isSeated && seatNumber !== '????' ? boardingNumberOf(ticketNo) : '????',
      destPicUrl: picture && `/pictures/city/${picture}.png`,
      destContentUrl: articleId ? `/article?articleId=${articleId}` : undefined,
    },
    {
      passengerTypeDesc: englishType,
      departureAirport: from[1],
      arrivedAirport: to[1],
      stopOverCitys: stops.map(({ english }) => english.cityName),
      couponStatusDesc: englishStatus,
      statusDesc: isSeated ? 'Checked in' : 'Not checked in',
    },
  );
}

function nameOf(code?: string): [name: string, english: string] {
  const place = findPlace(code);
  return place ? fullNameOf(place) : ['', ''];
}
