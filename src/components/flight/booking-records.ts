import type { AnclOffer, ChosenExtra } from '@/services/types/flight/ancillaries';
import type {
  FlightBrand,
  FlightJourney,
  FlightQueryParams,
  FlightSearchResult,
} from '@/services/types/flight/search';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import type { MemberContact, MemberPassenger } from '@/services/types/traveller';

/** The last search with its answer, and the flights chosen from it. */
export interface FlightStore {
  queryParams?: Partial<FlightQueryParams>;
  flightList?: FlightSearchResult;
  goFlightDetail?: FlightJourney | null;
  backFlightDetail?: FlightJourney | null;
}

/** The chosen fares: one for each direction, or one for each leg of a connection. */
export interface ChosenFares {
  goBrand: FlightBrand[];
  backBrand: FlightBrand[];
}

export interface ChosenSeats {
  goSeatList: SeatMapSeat[];
  backSeatList: SeatMapSeat[];
}

/** A saved passenger, with the extras that were chosen for this booking. */
export interface ChosenPassenger extends MemberPassenger {
  anclProducts?: ChosenExtra[];
}

/** What the traveller fills in for an order. */
export interface FillinOrder {
  passengers?: ChosenPassenger[];
  contact?: MemberContact;
  anclProducts?: ChosenExtra[];
  onePriceSeatInfo?: ChosenSeats;
  /** The certificate of a disabled soldier ("GM") or police officer ("JC"). */
  jjcInfo?: { type?: 'GM' | 'JC'; idNo?: string };
}

/**
 * A booking on its way. Each of its screens gets it from the one before, changes its own copy and hands that on:
 * people who go back find everything as it was.
 */
export interface Booking {
  flightStore: FlightStore;
  brands: ChosenFares;
  onePriceSeats: ChosenSeats;
  order: FillinOrder;
  ancilInfo: Required<AnclOffer>;
}
