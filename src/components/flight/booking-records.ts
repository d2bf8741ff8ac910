import type { AnclOffer, ChosenExtra } from '@/services/types/flight/ancillaries';
import type { TicketBookRequest } from '@/services/types/flight/booking';
import type {
  FlightBrand,
  FlightJourney,
  FlightQueryParams,
  FlightSearchResult,
  PriceCalendarDay,
  PromoRule,
} from '@/services/types/flight/search';
import type { SeatMapSeat } from '@/services/types/flight/seats';
import type { MemberContact, MemberPassenger } from '@/services/types/traveller';

/** The last search with its answer, and the flights chosen from it. */
export interface FlightStore {
  queryParams?: Partial<FlightQueryParams>;
  flightList?: FlightSearchResult;
  goFlightDetail?: FlightJourney | null;
  backFlightDetail?: FlightJourney | null;
  promoRule?: PromoRule[];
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
  /** The booking, kept while the insurer's page is open. */
  bookParams?: TicketBookRequest;
}

declare module '@/app/shell/common-data/items' {
  interface CommonData {
    flightStore: FlightStore;
    brands: ChosenFares;
    onePriceSeats: ChosenSeats;
    priceCalendarGo: PriceCalendarDay[];
    priceCalendarBack: PriceCalendarDay[];
    fillinOrderCommonData: FillinOrder;
    ancilInfo: Required<AnclOffer>;
  }
}
