import type { CouponState } from '../codes';
import type { SeatMap } from './seats';
import type { TripFlight } from './trips';

export interface CheckInQuery {
  name: string;
  /** "TN" is a ticket, "NI" an identity card. */
  idType: 'TN' | 'NI';
  idNo: string;
  flightNo?: string;
}

/** One flight of a ticket. */
export interface CheckInTicket {
  /** With a "-" behind the first three digits. */
  ticketNo?: string;
  /** Missing while there is none. */
  seatNo?: string;
  /** "OPEN FOR USE", "CHECKED IN" and others. */
  status?: CouponState;
  /** Can be checked in, or have its seat reserved, now. */
  canCki?: boolean;
  /** Why it can't. */
  msg?: string;
  ticketPrice?: number;
  /** "yyyy-MM-dd" */
  flyDate?: string;
  flightInfo?: CheckInFlight;
}

export interface CheckInFlight extends TripFlight {
  airlineCode?: string;
}

/** A flight of a ticket. Ticket number and date are digits only. */
interface FlightOfTicket {
  flightNo: string;
  flightDate: string;
  deptAptCode: string;
  arvAptCode: string;
}

export interface CheckInSeatMapQuery extends FlightOfTicket {
  tktNumber: string;
}

/** The upgrade's seat map, of one cabin. */
export interface UpgradeSeatMapQuery extends CheckInSeatMapQuery {
  cabinCode: string;
}

export interface CheckInSeatMap {
  seatMapInfo?: { airModel?: SeatMap };
  /** "TRUE" while seats can only be reserved, "FALSE" once check-in is open. */
  isAsr?: string;
  /** What can't be done now. */
  disCheckIn?: boolean;
  disCancelCheck?: boolean;
  disEBoardingPass?: boolean;
}

export interface CheckInSeat {
  /** Digits only, as the date. */
  etNo: string;
  flightNo?: string;
  org?: string;
  dst?: string;
  seatNo: string;
  cardID: '';
  tourIndex: '1';
  isAsr: boolean;
  flyDate: string;
  /** The passenger's name. */
  passagerName?: string;
  cardAirLine?: string;
  phone?: string;
  /** Of a reserved seat: whether the check-in follows by itself. */
  autoCki?: boolean;
}

export interface CheckInResult {
  /** The first is the passenger's seat. */
  checkInResItems?: { seatNo?: string[] }[];
}

/** For cancelling a check-in, and for its boarding pass. */
export interface CheckedInFlight extends FlightOfTicket {
  etCode: string;
}

export interface EBoardingPass {
  flightNo?: string;
  flightInfo?: CheckInFlight;
  boardingTime?: string;
  boardingGateNumber?: string;
  seatNo?: string;
  psrName?: string;
  cabin?: string;
  boardingNumber?: string;
  /** What its QR code says. */
  qrStr?: string;
}
