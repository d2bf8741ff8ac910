import type { AnclOffer, ChosenExtra } from '@/services/types/flight/ancillaries';
import type {
  FlightBrand,
  FlightJourney,
  FlightQueryParams,
  FlightSearchResult,
} from '@/services/types/flight/search';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import type { MemberContact, MemberPassenger } from '@/services/types/traveller';

/** Last search, its results and the selected flights. */
export interface FlightStore {
  queryParams?: Partial<FlightQueryParams>;
  flightList?: FlightSearchResult;
  goFlightDetail?: FlightJourney | null;
  backFlightDetail?: FlightJourney | null;
}

/** Selected fares: one per direction, for a connection one per leg. */
export interface ChosenFares {
  goBrand: FlightBrand[];
  backBrand: FlightBrand[];
}

export interface ChosenSeats {
  goSeatList: SeatMapSeat[];
  backSeatList: SeatMapSeat[];
}

/** Saved passenger with the extras selected for this booking. */
export interface ChosenPassenger extends MemberPassenger {
  anclProducts?: ChosenExtra[];
}

/** What the user enters on the order screen. */
export interface FillinOrder {
  passengers?: ChosenPassenger[];
  contact?: MemberContact;
  anclProducts?: ChosenExtra[];
  onePriceSeatInfo?: ChosenSeats;
  /** Certificate of a disabled soldier ("GM") or police officer ("JC"). */
  jjcInfo?: { type?: 'GM' | 'JC'; idNo?: string };
}

/**
 * Unfinished booking. Each screen gets it from the previous one, changes its own copy and passes that on.
 * So a user who goes back finds the previous state.
 */
export interface Booking {
  flightStore: FlightStore;
  brands: ChosenFares;
  onePriceSeats: ChosenSeats;
  order: FillinOrder;
  ancilInfo: Required<AnclOffer>;
}
