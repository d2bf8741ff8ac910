import type { Context } from 'hono';
import type { CheckInTicket } from '@/services/types/flight/check-in';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { isSoldBySeat } from '../../seed/flights/fares';
import { CABIN_NAMES, findDepartures } from '../../seed/flights/journeys';
import { groundServices } from '../../seed/flights/operations';
import { toCabin } from '../../seed/tickets/extras';
import { pnrOf } from '../../seed/tickets/payments';
import { hoursUntil, isCancelled, journeyOf } from '../../seed/tickets/records';
import { cabinOf, changeSeat, isFree, seatsFor, seatTaken } from '../../seed/tickets/seats';
import { hasFound, rememberFound } from './found';
import { boardingNumberOf, findFlight, findTickets, type IssuedTicket, toTripFlight } from './issued';
import { setStatus } from './own-orders';

/** Hours before departure: seat reservation opens, check-in opens, check-in closes. */
const [RESERVING, OPENING, CLOSING] = [7 * 24, 48, 0.75];

type Flight = IssuedTicket & { ticket: IssuedTicket['tickets'][number] };

const hoursLeft = ({ order, ticket }: Flight) => {
  const journey = journeyOf(order, ticket);
  return journey ? hoursUntil(journey) : 0;
};

/** Returns why online check-in isn't possible, if so. */
function obstacleTo(flight: Flight): [message: string, english: string] | undefined {
  const { order, passenger, ticket } = flight;
  const journey = journeyOf(order, ticket);
  const hours = hoursLeft(flight);
  const type = passenger.passengerInfo.type ?? '';
  if (ticket.status === 'CHANGING')
    return ['客票正在改期，暂不能值机', 'This ticket is being changed, so you can’t check in yet'];
  if (ticket.ticketStatus !== 'OPEN FOR USE' && ticket.ticketStatus !== 'CHECKED IN')
    return ['该客票当前状态不可办理值机', 'You can’t check in with this ticket right now'];
  if (journey && isCancelled(journey))
    return ['航班已取消，请改期或退票', 'This flight is cancelled. Please change it or get a refund.'];
  if (journey?.realAirlineCode !== 'QZ')
    return [
      '仅支持Korvana实际承运的航班办理值机',
      'Please check in with the airline that operates this flight',
    ];
  if (type !== 'ADT' && type !== 'CHD')
    return ['特殊旅客请于乘机当日至值机柜台办理', 'Please check in at the airport counter'];
  // Checked-in passengers still need their boarding pass at the gate.
  if (hours < CLOSING && ticket.ticketStatus !== 'CHECKED IN')
    return [
      '航班已停止办理值机，请到机场柜台咨询',
      'Check-in has closed. Please ask at the airport counter.',
    ];
  // On flights with paid seats, free seats are only available from the start of check-in.
  const [departure] = findDepartures(journey?.flightInfoKey);
  if (hours > OPENING && departure && isSoldBySeat(departure))
    return [
      '该航班起飞前48小时开放值机和选座',
      'You can choose your seat and check in from 48 hours before departure',
    ];
  if (hours > RESERVING)
    return [
      '起飞前7天开放选座，起飞前48小时开放值机',
      'You can choose seats from 7 days and check in from 48 hours before departure',
    ];
  if (!seatsFor({}, order, ticket))
    return ['该航班请到机场柜台选座', 'Please choose your seat at the airport counter'];
}

function toCheckInTicket(flight: Flight): CheckInTicket {
  const { order, ticket } = flight;
  const [msg, english] = obstacleTo(flight) ?? [];
  const flightInfo = toTripFlight(order, ticket);
  return bilingual<CheckInTicket>(
    {
      ticketNo: ticket.ticketNo,
      seatNo: ticket.seatNo,
      status: ticket.ticketStatus,
      canCki: !msg,
      msg,
      ticketPrice: ticket.salePrice?.price,
      flyDate: flightInfo.departDate,
      flightInfo: { ...flightInfo, airlineCode: ticket.flightNo.slice(0, 2) },
    },
    { msg: english },
  );
}

/** Check-in, also without an account: the user must have found the ticket by number and passenger name. */
export function checkInRoutes({ answer, world }: Backend) {
  function findOpenFlight(c: Context, ticketNo: string, flightNo?: string): Flight {
    const flight = findFlight(world, ticketNo, flightNo);
    if (!flight || !hasFound(c, world, flight))
      throw new Refusal('4502', '未查询到该客票', 'We couldn’t find this ticket');
    const obstacle = obstacleTo(flight);
    if (obstacle) throw new Refusal('4503', ...obstacle);
    return flight;
  }
  function findCheckedIn(c: Context, ticketNo: string, flightNo: string): Flight {
    const flight = findOpenFlight(c, ticketNo, flightNo);
    if (flight.ticket.ticketStatus === 'CHECKED IN') return flight;
    throw new Refusal('4504', '该客票尚未值机', 'You haven’t checked in yet');
  }

  answer('POST /api/tkt/cki/seglist', ({ payload: { name, idType, idNo, flightNo }, c }) => {
    if (!name) return { tickets: [] };
    const found = findTickets(world, {
      passengerName: name,
      flightNo,
      ...(idType === 'TN' ? { ticketNo: idNo } : { docID: idNo }),
    });
    rememberFound(c, world, found);
    const flights = found.flatMap(issued => issued.tickets.map(ticket => ({ ...issued, ticket })));
    const isAsked = ({ ticket }: Flight) =>
      !flightNo || ticket.flightNo.replace(/\D/g, '') === flightNo.replace(/\D/g, '');
    return { tickets: flights.filter(isAsked).map(toCheckInTicket) };
  });

  answer('POST /api/tkt/cki/seatmap', ({ payload, c }) => {
    const flight = findOpenFlight(c, payload.tktNumber, payload.flightNo);
    return {
      seatMapInfo: { airModel: seatsFor(world.sales, flight.order, flight.ticket) },
      isAsr: hoursLeft(flight) > OPENING ? 'TRUE' : 'FALSE',
      disCheckIn: hoursLeft(flight) < CLOSING,
      disCancelCheck: hoursLeft(flight) < CLOSING,
      disEBoardingPass: false,
    };
  });
  answer('POST /api/tkt/cki/upgradeSeatmap', ({ payload, c }) => {
    const { order, ticket } = findOpenFlight(c, payload.tktNumber, payload.flightNo);
    const cabin = toCabin(payload.cabinCode);
    return { seatMapInfo: { airModel: seatsFor(world.sales, order, ticket, cabin) } };
  });

  answer('POST /api/tkt/cki/checkin', ({ payload: { seatInfoList }, c }) => {
    const [{ etNo, flightNo, seatNo }] = seatInfoList;
    const flight = findOpenFlight(c, etNo, flightNo);
    const { order, ticket } = flight;
    if (seatNo !== ticket.seatNo && !isFree(seatsFor(world.sales, order, ticket), seatNo)) throw seatTaken();
    changeSeat(world.sales, order, ticket, seatNo);
    if (hoursLeft(flight) <= OPENING) setStatus(world, ticket, 'CHECKED IN');
    return { checkInResItems: [{ seatNo: [seatNo] }] };
  });

  answer('POST /api/tkt/cki/cancel', ({ payload: { etCode, flightNo }, c }) => {
    const flight = findCheckedIn(c, etCode, flightNo);
    changeSeat(world.sales, flight.order, flight.ticket, undefined);
    setStatus(world, flight.ticket, 'OPEN FOR USE');
    return {};
  });

  answer('POST /api/tkt/cki/ebp', ({ payload: { etCode, flightNo }, c }) => {
    const { order, passenger, ticket } = findCheckedIn(c, etCode, flightNo);
    const journey = journeyOf(order, ticket);
    const { fullname = '' } = passenger.passengerInfo;
    const boardingNumber = boardingNumberOf(ticket.ticketNo);
    const boarding = new Date(new Date(journey?.departTime ?? '').getTime() - 30 * 60_000);
    const [cabin, english] = CABIN_NAMES[cabinOf(ticket)];
    const airports = `${journey?.orgAirport.airportCode}${journey?.dstAirport.airportCode}`;
    return bilingual(
      {
        flightNo: ticket.flightNo,
        flightInfo: toTripFlight(order, ticket),
        boardingTime: boarding.toTimeString().slice(0, 5),
        boardingGateNumber: groundServices(journey?.flightInfoKey).boardingGate,
        seatNo: ticket.seatNo,
        psrName: fullname,
        cabin,
        boardingNumber,
        qrStr: `M1${fullname} E${pnrOf(order)} ${airports}${ticket.flightNo} ${ticket.seatNo} ${boardingNumber}`,
      },
      { cabin: english },
    );
  });
}
