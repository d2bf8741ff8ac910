import type { CouponState } from '../codes';
import type { SeatMap } from './seats';
import type { TripFlight } from './trips';

export interface CheckInQuery {
  name: string;
  /** "TN" for a ticket, "NI" for a Chinese ID card. */
  idType: 'TN' | 'NI';
  idNo: string;
  flightNo?: string;
}

/** A flight of a ticket. */
export interface CheckInTicket {
  /** Has a "-" after the first three digits. */
  ticketNo?: string;
  /** Missing if no seat is assigned. */
  seatNo?: string;
  status?: CouponState;
  /** Whether check-in or seat reservation is open. */
  canCki?: boolean;
  /** Reason if `canCki` is false. */
  msg?: string;
  ticketPrice?: number;
  /** "yyyy-MM-dd" */
  flyDate?: string;
  flightInfo?: CheckInFlight;
}

export interface CheckInFlight extends TripFlight {
  airlineCode?: string;
}

/** Ticket number and date contain only digits. */
interface FlightOfTicket {
  flightNo: string;
  flightDate: string;
  deptAptCode: string;
  arvAptCode: string;
}

export interface CheckInSeatMapQuery extends FlightOfTicket {
  tktNumber: string;
}

/** For the seat map of one cabin. */
export interface UpgradeSeatMapQuery extends CheckInSeatMapQuery {
  cabinCode: string;
}

export interface CheckInSeatMap {
  seatMapInfo?: { airModel?: SeatMap };
  /** "TRUE" if seats can only be reserved, "FALSE" once check-in is open. */
  isAsr?: string;
  /** Actions that are disabled now. */
  disCheckIn?: boolean;
  disCancelCheck?: boolean;
  disEBoardingPass?: boolean;
}

export interface CheckInSeat {
  /** Only digits, like the date. */
  etNo: string;
  flightNo?: string;
  org?: string;
  dst?: string;
  seatNo: string;
  cardID: '';
  tourIndex: '1';
  isAsr: boolean;
  flyDate: string;
  /** Passenger name. */
  passagerName?: string;
  cardAirLine?: string;
  phone?: string;
  /** For a reserved seat: whether to check in automatically. */
  autoCki?: boolean;
}

export interface CheckInResult {
  /** The first entry is the passenger's seat. */
  checkInResItems?: { seatNo?: string[] }[];
}

/** For cancelling a check-in and for the boarding pass. */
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
  /** Content of the QR code. */
  qrStr?: string;
}
