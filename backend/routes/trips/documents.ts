import { format } from 'date-fns/format';
import type {
  IdTypeDictEntry,
  InvoiceInfo,
  InvoiceStatus,
  PendingTicket,
  TicketInfoVO,
} from '@/services/types/flight/documents';
import type { TripTicket } from '@/services/types/flight/trips';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import { dayIn } from '../../seed/china-time';
import { findPlace } from '../../seed/flights/airports';
import { addDays } from '../../seed/flights/network';
import { toTripPlace } from '../../seed/flights/trips';
import { isGone } from '../../seed/tickets/records';
import { documentNumber, type ItineraryDocument } from '../../seed/trips/documents';
import { type Account, nextId, type World } from '../../world';
import { findPastTrips, findTickets, issuedTickets, toTripTicket } from '../tickets/issued';
import { ordersOf } from '../tickets/own-orders';

const ID_TYPES = [
  ['NI', '身份证', 'ID card'],
  ['P', '护照', 'Passport'],
  ['IP', '电子护照', 'Electronic passport'],
  ['ID', '其他证件', 'Other document'],
];

const MOST_VOIDS = 3;
const DAYS_TO_ISSUE = 180;

/** Electronic receipts of tickets. */
export function documentRoutes({ answer, answerUser, world }: Backend) {
  answer('POST /api/tkt/oneorder/order/id.type.dict', () =>
    ID_TYPES.map(([dictValue = '', dictLabel = '', english]) =>
      bilingual<IdTypeDictEntry>({ dictValue, dictLabel }, { dictLabel: english }),
    ),
  );

  answerUser('POST /api/tkt/oneorder/order/get.invoice.info.list', ({ account, payload: { invoiceNo } }) => ({
    invoiceInfos: account.documents
      .filter(document => !invoiceNo || document.invoiceNo === invoiceNo)
      .map(toInvoice),
  }));

  answerUser('POST /api/tkt/oneorder/order/get.ticket.list', ({ account }) =>
    listFlown(world, account)
      .filter(({ ticketNo }) => !isIssued(account, ticketNo))
      .map(toPending),
  );

  answerUser('POST /api/tkt/oneorder/order/check.invoice.info.open', ({ account, payload }) => {
    const { invoiceNo } = openDocument(account, payload.ticketNo) ?? {};
    return invoiceNo ? { invoiceNo } : null;
  });

  answerUser('POST /api/tkt/oneorder/order/get.tickets.by.ticketno', ({ payload }) => ({
    ticketInfoVO: toFacts(findFlown(world, payload)),
  }));

  answerUser('POST /api/tkt/oneorder/electronicItinerary/submit', ({ account, payload }) => {
    const { ticketNo, docId, passengerName = '', fare = 0, tax = 0 } = findFlown(world, payload);
    if (world.accounts.some(each => openDocument(each, ticketNo))) throw alreadyIssued();
    account.documents.unshift({
      ...payload.buyerInfo,
      ticketNo,
      passengerName,
      passengerIdno: docId,
      // The request only contains the fare without taxes.
      totalPrice: fare + tax,
      receiveEmail: payload.distribute.email,
      invoiceNo: documentNumber(nextId(world)),
      status: '0',
      voids: 0,
    });
    return true;
  });

  answerUser('POST /api/tkt/oneorder/electronicItinerary/redistribute', ({ account, payload }) => {
    findDocument(account, payload.invoiceNo).receiveEmail = payload.distribute.email;
    return true;
  });

  answerUser('POST /api/tkt/oneorder/electronicItinerary/void', ({ account, payload }) => {
    const document = findDocument(account, payload.invoiceNo);
    const voids = account.documents
      .filter(({ ticketNo }) => ticketNo === document.ticketNo)
      .reduce((sum, each) => sum + each.voids, 0);
    if (document.status !== '0')
      throw new Refusal('4602', '该行程单当前不可作废', 'This receipt can’t be voided right now');
    if (voids >= MOST_VOIDS)
      throw new Refusal(
        '4603',
        '该客票的行程单已作废三次，不能再次作废',
        'The receipt for this ticket has been voided three times and can’t be voided again',
      );
    Object.assign(document, { status: '1', voids: document.voids + 1 });
    return true;
  });

  answerUser('POST /api/tkt/oneorder/electronicItinerary/change', ({ account, payload }) => {
    const document = findDocument(account, payload.invoiceNo);
    const open = openDocument(account, document.ticketNo);
    if (open && (open !== document || document.status !== '0')) throw alreadyIssued();
    const { newBuyerInfo, newDistribute } = payload;
    const buyer = { buyerName: undefined, buyerId: undefined, ...newBuyerInfo };
    Object.assign(document, buyer, { receiveEmail: newDistribute.email, status: '0' });
    return true;
  });
}

const alreadyIssued = () => new Refusal('4601', '该客票已开具行程单', 'This ticket already has a receipt');

function findDocument({ documents }: Account, number: string) {
  const document = documents.find(({ invoiceNo }) => invoiceNo === number);
  if (!document) throw new Refusal('404', '行程单不存在', 'We couldn’t find this receipt');
  return document;
}

const digits = (text: string) => text.replace(/\D/g, '').slice(0, 13);
const documentsOf = ({ documents }: Account, number: string) =>
  documents.filter(({ ticketNo }) => digits(ticketNo) === digits(number));
const isIssued = (account: Account, ticketNo: string) =>
  documentsOf(account, ticketNo).some(({ status }) => status === '0');
/** Returns a document that is issued or being issued. */
const openDocument = (account: Account, ticketNo: string) =>
  documentsOf(account, ticketNo).find(({ status }) => status === '0' || status === '2');

const PERMISSIONS: Record<InvoiceStatus, Pick<InvoiceInfo, 'canReSend' | 'canRedPush'>> = {
  '0': { canReSend: true, canRedPush: true },
  '1': { canReSend: false, canRedPush: true },
  '2': { canReSend: null, canRedPush: null },
  '3': {},
};

const toInvoice = ({ voids: _, ...document }: ItineraryDocument): InvoiceInfo => ({
  ...document,
  ...PERMISSIONS[document.status],
});

/** A ticket with its passenger's identity document. */
interface PassengerTicket extends TripTicket {
  docId: string;
  docType: string;
  orderNo: string;
  bookedAt: string;
  /** The receipt is sent by post. */
  isPosted?: boolean;
}

function findTicket(world: World, ticketNo: string): PassengerTicket | undefined {
  const [issued] = findTickets(world, { ticketNo });
  if (issued) {
    const { docId = '', docType = 'NI' } = issued.passenger.passengerInfo.documentInfo ?? {};
    const { orderNo, own, orderAnclProducts } = issued.order;
    const bookedAt = format(own.bookedAt, 'yyyy-MM-dd HH:mm');
    const isPosted = orderAnclProducts.some(
      ({ productType, status }) => productType === 'XCDJS' && status !== 'REFUND',
    );
    // Refunded and exchanged flights aren't on the receipt.
    const tickets = issued.tickets.filter(ticket => !isGone(ticket));
    return { ...toTripTicket({ ...issued, tickets }), docId, docType, orderNo, bookedAt, isPosted };
  }
  const number = digits(ticketNo);
  const [ticket] = findPastTrips(world, { ticketNo });
  const owner = world.accounts.find(({ trips }) =>
    [...trips.upcoming, ...trips.past].some(trip => trip.ticketNo === number),
  );
  return (
    ticket && {
      ...ticket,
      docId: owner?.member.memberVerifyDO?.idNumber ?? '',
      docType: 'NI',
      orderNo: `KV${number.slice(-8)}`,
      bookedAt: `${addDays(ticket.flights?.[0]?.departDate ?? dayIn(0), -9)} 10:24`,
    }
  );
}

const isFlown = ({ flights = [] }: TripTicket) =>
  flights.length > 0 && flights.every(({ segmentStatus = '' }) => segmentStatus.startsWith('USED'));
const isRecent = ({ flights = [] }: TripTicket) =>
  (flights.at(-1)?.departDate ?? '') >= dayIn(-DAYS_TO_ISSUE);

/** Returns tickets without a receipt, latest flight first. */
function listFlown(world: World, account: Account): PassengerTicket[] {
  const numbers = [
    ...ordersOf(world, account).flatMap(issuedTickets),
    ...account.trips.upcoming,
    ...account.trips.past,
  ].map(({ ticketNo }) => digits(ticketNo));
  const dayOf = ({ flights }: TripTicket) => flights?.at(-1)?.departDate ?? '';
  return [...new Set(numbers)]
    .flatMap(number => findTicket(world, number) ?? [])
    .filter(ticket => isFlown(ticket) && isRecent(ticket) && !ticket.isPosted)
    .sort((one, other) => dayOf(other).localeCompare(dayOf(one)));
}

/** Finds a used ticket by its number and the passenger's identity document. */
function findFlown(
  world: World,
  { ticketNo, passengerIdno, idType }: { ticketNo: string; passengerIdno: string; idType: string },
): PassengerTicket {
  const ticket = findTicket(world, ticketNo);
  if (ticket?.docId !== passengerIdno.trim().toUpperCase() || ticket.docType !== idType) {
    throw new Refusal(
      '4604',
      '未查询到客票，请核对票号和证件信息',
      'We couldn’t find this ticket. Please check the ticket number and the document.',
    );
  }
  if (!ticket.ticketNo.startsWith('638')) {
    throw new Refusal(
      '4605',
      '仅支持638开头的Korvana客票',
      'Only for Korvana tickets with numbers starting with 638',
    );
  }
  if (!isFlown(ticket) || !isRecent(ticket)) {
    throw new Refusal(
      '4606',
      '客票全部航段使用后180天内方可开具电子行程单',
      'Receipts are issued once all flights have been used, for up to 180 days',
    );
  }
  if (ticket.isPosted) throw alreadyIssued();
  return ticket;
}

/** Returns an airport's name including its city. */
function placeOf(code?: string): { airportName: string; english?: { airportName: string } } {
  const place = findPlace(code);
  return place ? toTripPlace(place) : { airportName: '' };
}

const toPending = (ticket: PassengerTicket): PendingTicket => ({
  orderNo: ticket.orderNo,
  flightNo: ticket.flights?.map(({ flightNo }) => flightNo).join(' ') ?? '',
  depAirportInfo: placeOf(ticket.flights?.[0]?.orgAirport?.airportCode),
  arrAirportInfo: placeOf(ticket.flights?.at(-1)?.dstAirport?.airportCode),
  createTime: ticket.bookedAt,
  passengerName: ticket.passengerName ?? '',
  ticketNo: ticket.ticketNo,
  price: (ticket.fare ?? 0) + (ticket.tax ?? 0),
  docId: ticket.docId,
  docType: ticket.docType,
});

const toFacts = ({
  ticketNo,
  passengerName = '',
  docId,
  fare = 0,
  tax = 0,
  flights = [],
}: PassengerTicket): TicketInfoVO => ({
  ticketNo,
  passengerName,
  passengerIdNo: docId,
  fare,
  tax,
  flights: flights.map(flight => {
    const from = placeOf(flight.orgAirport?.airportCode);
    const to = placeOf(flight.dstAirport?.airportCode);
    return bilingual(
      {
        orgAirportName: from.airportName,
        dstAirportName: to.airportName,
        flightNo: flight.flightNo ?? '',
        cabinClass: flight.cabinCode ?? '',
        departureDate: flight.departDate ?? '',
        departureTime: flight.departTime ?? '',
      },
      { orgAirportName: from.english?.airportName, dstAirportName: to.english?.airportName },
    );
  }),
});
