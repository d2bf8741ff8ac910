import type { SavedAddress } from '../basic';
import type { PassengerInfo } from '../traveller';
import type { TripTicket } from './trips';

/** An extra on offer: a meal, baggage or an upgrade. */
export interface AnclProduct {
  productCode?: string;
  productName?: string;
  title?: string;
  productType?: string;
  salePrice?: number | string;
  saleUnit?: string;
  /** The most that one passenger may take. */
  saleQuantity?: number;
  productImg?: string;
  productDescH5Title?: string;
  productDescH5Content?: string;
  /** A JSON text that measures baggage. */
  productSpecification?: string;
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
  | { tripTicket: TripTicket; productType?: string }
  | { flightInfos: BookingFlight[] }
  | { orderNo: string; flightIds: (number | string)[]; productType?: string };

export interface AnclOffer {
  flightProducts?: { flightNo?: string; anclProducts?: AnclProduct[] }[];
  orderProducts?: AnclProduct[];
}

/** Extras for passengers on their flights, or for the whole order. */
export interface AnclBooking {
  passengers?: (PassengerInfo & { anclProducts?: ChosenExtra[] })[];
  anclProducts?: ChosenExtra[];
  orderNo?: string;
  itemId?: number | string;
  totalPrice: number;
  [extra: string]: unknown;
}

export interface BookedAncl {
  orderNo?: string;
  anclOrderId?: number | string;
  flightIds?: (number | string)[];
}

interface ServicedJourney {
  flightId?: number | string;
  flightNo?: string;
  departTime?: string;
  orgAirport?: { cityName?: string };
  dstAirport?: { cityName?: string };
}

/** A booked order, or a ticket in the same form, that extras can be bought for. */
export interface ServicedOrder {
  passengers?: {
    passengerInfo?: {
      passengerId?: number | string;
      fullname?: string;
      surname?: string;
      givenName?: string;
      type?: string;
    };
    tickets?: { flightNo?: string; status?: string }[];
  }[];
  goJourneys?: ServicedJourney[];
  backJourneys?: ServicedJourney[];
  /** Fields that the booking of extras carries on. */
  extra?: { pnrNo?: string; ticketNo?: string };
}
