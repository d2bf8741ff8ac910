import type { PassengerType } from '../codes';
import type { Id } from '../query';
import type { ChosenExtra } from './ancillaries';

/** A flight and its fares per leg, as the booking request needs them. */
export interface JourneyPriceInfo {
  flightInfoKey?: string;
  pricePointUUIDs: {
    pricePointUUID: string;
    joinPrice?: boolean;
    seatProductCode?: string;
    seatNo?: string;
  }[];
}

export interface BookingPassenger {
  passengerId?: Id;
  type?: PassengerType;
  phoneNumber?: string;
  surname?: string;
  givenName?: string;
  documentInfo: {
    docID?: string;
    docType?: string;
    issueCountry?: string;
    issueLocation?: string;
    expireDate?: string;
    nationality?: string;
    /** Certificate of a disabled soldier ("GM") or police officer ("JC"). */
    gmjcId?: string;
    gmjcType?: string;
  };
  /** "M", "F" or "O". */
  gender?: string;
  birthDate?: string;
  self?: boolean;
  goPriceInfo?: JourneyPriceInfo;
  /** Null on a one-way trip. */
  backPriceInfo?: JourneyPriceInfo | null;
  anclProducts?: ChosenExtra[];
}

export interface TicketBookRequest {
  shoppingKey?: string;
  /** Extras for the whole order. */
  anclProducts?: ChosenExtra[];
  totalPrice: number;
  refusemeal?: boolean;
  passengers: BookingPassenger[];
  contact: { name?: string; mobile?: string; email?: string };
  /** Code from the insurer's page. */
  insuranceCode?: string;
}

export interface BookedOrder {
  orderNo?: string;
  itemId?: Id;
  totalPrice?: number;
  /** Payment deadline, as ISO date and time. */
  payValidityTime?: string;
}
