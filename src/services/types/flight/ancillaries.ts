import type { SavedAddress } from '../basic';
import type { ExtraType, PassengerType } from '../codes';
import type { Id } from '../query';
import type { PassengerInfo } from '../traveller';
import type { TicketBaggage, TripTicket } from './trips';

/** What baggage measures. `bagUnit` is "KG" where it is sold by weight, else "PC". */
export interface BaggageSpecification {
  luggageType?: string;
  bagUnit?: string;
  totalCount?: number;
  totalWeight?: number;
}

/** An extra on offer: a meal, baggage or an upgrade. */
export interface AnclProduct {
  productCode?: string;
  productName?: string;
  title?: string;
  productType?: ExtraType;
  salePrice?: number;
  saleUnit?: string;
  /** The most that one passenger may take. */
  saleQuantity?: number;
  productImg?: string;
  productDescH5Title?: string;
  productDescH5Content?: string;
  /** Of baggage: a record, or its JSON text. */
  productSpecification?: string | BaggageSpecification;
  promotionCode?: string;
  /** Of an insurance: a line about it, whom it covers, and its number at the insurer. */
  productBrief?: string;
  insuranceType?: string;
  supplierProductNo?: string;
  /** Rights of the member that unlock it. */
  userIdentities?: string[];
  cabinCode?: string;
  /** The flight that it is offered for. */
  flightNo?: string;
  flyDate?: string;
}

/** An extra that was chosen for a passenger on a flight, or for the whole order. */
export interface ChosenExtra extends AnclProduct {
  count?: number;
  /** Of baggage: counts kilograms. */
  isWeight?: boolean;
  /** Of an upgrade at the gate. */
  seatNo?: string;
  /** Who gets what is delivered. */
  contact?: { name?: string; mobile?: string };
  /** Where an itinerary is sent, and the saved address that it was made from. */
  address?: PostalAddress[];
  selectedAddress?: SavedAddress;
}

export interface PostalAddress {
  country: string;
  prov?: string;
  city?: string;
  address?: string;
  /** "SH" receives. */
  type: 'SH';
}

/** A direction of a booking, with the chosen fare of each leg. */
export interface BookingFlight {
  shoppingKey?: string;
  flightInfoKey?: string;
  pricePointUuids?: string[];
}

/** Extras for a ticket, for flights that are being booked, or for an order. */
export type AnclQuery =
  | { tripTicket: TripTicket; productType?: ExtraType }
  | { flightInfos: BookingFlight[] }
  | { orderNo: string; flightIds: Id[]; productType?: ExtraType };

export interface AnclOffer {
  flightProducts?: { flightNo?: string; anclProducts?: AnclProduct[] }[];
  orderProducts?: AnclProduct[];
}

/** Extras for passengers on their flights, or for the whole order. */
export interface AnclBooking {
  passengers?: (PassengerInfo & { anclProducts?: ChosenExtra[] })[];
  anclProducts?: ChosenExtra[];
  /** Missing where they are bought by the ticket's number. */
  orderNo?: string;
  itemId?: Id;
  pnrNo?: string;
  ticketNo?: string;
  totalPrice: number;
}

export interface BookedAncl {
  orderNo?: string;
  anclOrderId?: Id;
  flightIds?: Id[];
}

/** A leg of an order names its departure in one field, a flight of a ticket in two. */
interface ServicedJourney {
  flightId?: Id;
  flightNo?: string;
  departDate?: string;
  departTime?: string;
  orgAirport?: { airportCode?: string; cityName?: string };
  dstAirport?: { airportCode?: string; cityName?: string };
  /** Of a ticket: whether baggage can be bought for it, and else the reason. */
  buyLuggage?: boolean;
  luggageMessage?: string;
}

/** A booked order, or a ticket in the same form, that extras can be bought for. */
export interface ServicedOrder {
  /** Missing where a ticket was found by its number. */
  itemInfo?: { orderNo?: string };
  passengers?: ServicedPassenger[];
  goJourneys?: ServicedJourney[];
  backJourneys?: ServicedJourney[];
  contact?: { name?: string; telephone?: string };
  orderContact?: { name?: string; telephone?: string };
  /** Fields that the booking of extras carries on. */
  extra?: { pnrNo?: string; ticketNo?: string };
}

export interface ServicedPassenger {
  passengerInfo?: PassengerInfo & { type?: PassengerType };
  tickets?: (TicketBaggage & { ticketNo?: string; flightNo?: string; status?: string })[];
}
