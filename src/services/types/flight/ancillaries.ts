import type { SavedAddress } from '../basic';
import type { ExtraType, PassengerType } from '../codes';
import type { Id } from '../query';
import type { PassengerInfo } from '../traveller';
import type { TicketBaggage, TripTicket } from './trips';

/** Amount of baggage. `bagUnit` is "KG" if it is sold by weight, otherwise "PC". */
export interface BaggageSpecification {
  luggageType?: string;
  bagUnit?: string;
  totalCount?: number;
  totalWeight?: number;
}

/** An extra for sale: a meal, baggage or an upgrade. */
export interface AnclProduct {
  productCode?: string;
  productName?: string;
  title?: string;
  productType?: ExtraType;
  salePrice?: number;
  saleUnit?: string;
  /** Maximum per passenger. */
  saleQuantity?: number;
  productImg?: string;
  productDescH5Title?: string;
  productDescH5Content?: string;
  /** Only for baggage: a record or its JSON. */
  productSpecification?: string | BaggageSpecification;
  promotionCode?: string;
  /** Only for insurance: short description, insured persons, and product number at the insurer. */
  productBrief?: string;
  insuranceType?: string;
  supplierProductNo?: string;
  /** Member benefits that unlock the extra. */
  userIdentities?: string[];
  cabinCode?: string;
  /** The flight that the extra belongs to. */
  flightNo?: string;
  flyDate?: string;
}

/** An extra chosen for a passenger on a flight, or for the whole order. */
export interface ChosenExtra extends AnclProduct {
  count?: number;
  /** Only for baggage: `count` is in kilograms. */
  isWeight?: boolean;
  /** Only for an upgrade at the gate. */
  seatNo?: string;
  /** Recipient of a delivery. */
  contact?: { name?: string; mobile?: string };
  /** Address for a mailed itinerary, and the saved address that it is based on. */
  address?: PostalAddress[];
  selectedAddress?: SavedAddress;
}

export interface PostalAddress {
  country: string;
  prov?: string;
  city?: string;
  address?: string;
  /** "SH" means recipient. */
  type: 'SH';
}

/** The flight of one direction, with the chosen fare per leg. */
export interface BookingFlight {
  shoppingKey?: string;
  flightInfoKey?: string;
  pricePointUuids?: string[];
}

/** Searches extras for a ticket, for flights that are being booked, or for an order. */
export type AnclQuery =
  | { tripTicket: TripTicket; productType?: ExtraType }
  | { flightInfos: BookingFlight[] }
  | { orderNo: string; flightIds: Id[]; productType?: ExtraType };

export interface AnclOffer {
  flightProducts?: { flightNo?: string; anclProducts?: AnclProduct[] }[];
  orderProducts?: AnclProduct[];
}

export interface AnclBooking {
  passengers?: (PassengerInfo & { anclProducts?: ChosenExtra[] })[];
  anclProducts?: ChosenExtra[];
  /** Missing if the extras are bought by ticket number. */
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

/** A leg of an order has its departure time in one field, a flight of a ticket in two. */
interface ServicedJourney {
  flightId?: Id;
  flightNo?: string;
  departDate?: string;
  departTime?: string;
  orgAirport?: { airportCode?: string; cityName?: string };
  dstAirport?: { airportCode?: string; cityName?: string };
  /** Only for a ticket: whether baggage can be added, and the reason if not. */
  buyLuggage?: boolean;
  luggageMessage?: string;
}

/** An order, or a ticket in the same format, to which extras can be added. */
export interface ServicedOrder {
  /** Missing if the ticket was found by its number. */
  itemInfo?: { orderNo?: string };
  passengers?: ServicedPassenger[];
  goJourneys?: ServicedJourney[];
  backJourneys?: ServicedJourney[];
  contact?: { name?: string; telephone?: string };
  orderContact?: { name?: string; telephone?: string };
  /** Copied into the booking of extras. */
  extra?: { pnrNo?: string; ticketNo?: string };
}

export interface ServicedPassenger {
  passengerInfo?: PassengerInfo & { type?: PassengerType };
  tickets?: (TicketBaggage & { ticketNo?: string; flightNo?: string; status?: string })[];
}
