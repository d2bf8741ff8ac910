/*
 * Builds the request that turns an exchange into a ticket order, and a masked copy of that request
 * for the log. Each passenger carries the price keys of the flights, while the flights themselves
 * are described once for the whole order. Without a return flight, backPriceInfo and returnInfo
 * are left out instead of being sent empty.
 */
import { channelCode } from '@/services/flight/envelope';
import type { ExchangeFlightInfo, ExchangeTicketOrderRequest } from '@/services/types/exchange';
import type { FlightJourney } from '@/services/types/flight/search';
import type { MemberPassenger } from '@/services/types/traveller';
import {
  contactInfoTransform,
  hideCertificate,
  hideNameKeyword,
  hidePhone,
  passengerInfoTransform,
} from '@/utils/identity';
import type { ChosenFlight, Exchange } from '../exchange';

/**
 * The request names the city fields differently from the airports of a flight.
 */
const toCity = ({ cityCode, cityName }: FlightJourney['orgAirport']) => ({
  cityCode3: cityCode,
  cityNameCn: cityName,
});

/**
 * Copies field by field, so that prices and other search data of the flight stay out of this part
 * of the request.
 */
const toFlightInfo = (flight: FlightJourney): ExchangeFlightInfo => ({
  departCity: toCity(flight.orgAirport),
  arrivalCity: toCity(flight.dstAirport),
  airlineCode: flight.airlineCode,
  realAirlineCode: flight.realAirlineCode,
  airlineName: flight.airlineName,
  realAirlineName: flight.realAirlineName,
  dstAirport: flight.dstAirport,
  orgAirport: flight.orgAirport,
  flightNo: flight.flightNo,
  departDate: flight.departDate,
  departTime: flight.departTime,
  arrivalDate: flight.arrivalDate,
  arrivalTime: flight.arrivalTime,
  planeType: flight.planeType,
  depTerminal: flight.depTerminal,
  arrTerminal: flight.arrTerminal,
});

/**
 * Lists the price point of each brand the flight holds, not just the first. A flight without
 * brands gives an empty list.
 */
const toPriceInfo = ({ flightInfoKey, brands = [] }: FlightJourney) => ({
  flightInfoKey,
  pricePointUUIDs: brands.map(({ pricePointUUID }) => ({ pricePointUUID })),
});

/**
 * The outbound flight and its shoppingKey come from the `go` argument, not from the exchange,
 * whereas the return flight is exchange.back. totalPrice is passed on as given, so the caller has
 * to compute it for the same flights and passengers.
 */
export function toTicketOrder(
  { orderId, info, pushNoticeId, back }: Exchange,
  go: ChosenFlight,
  passengers: MemberPassenger[],
  totalPrice: number,
): ExchangeTicketOrderRequest {
  return {
    passengers: passengers.map(person => ({
      ...passengerInfoTransform(person),
      goPriceInfo: toPriceInfo(go),
      ...(back && { backPriceInfo: toPriceInfo(back) }),
    })),
    contact: contactInfoTransform(info.contact ?? {}),
    totalPrice,
    shoppingKey: go.shoppingKey,
    sourceOrderNo: info.sourceOrderCode,
    tradeOrderId: orderId,
    pushNoticeId,
    onwardInfo: toFlightInfo(go),
    ...(back && { returnInfo: toFlightInfo(back) }),
    source: channelCode,
  };
}

/** Masks the personal data of an order for the log. */
export const maskForLog = ({ passengers, contact, ...order }: ExchangeTicketOrderRequest) => ({
  ...order,
  passengers: passengers.map(({ passengerId, type, surname, givenName = '', phoneNumber, documentInfo }) => ({
    passengerId,
    type,
    name: hideNameKeyword(`${surname}${givenName}`),
    phoneNumber: hidePhone(phoneNumber),
    docID: hideCertificate(documentInfo.docID),
  })),
  contact: { name: hideNameKeyword(contact.name), mobile: hidePhone(contact.mobile) },
});
