import type { TripFlight } from './trips';

export interface CheckInQuery {
  name: string;
  /** "TN" is a ticket, "NI" an identity card. */
  idType: 'TN' | 'NI';
  idNo: string;
  flightNo?: string;
}

export interface CheckInTicket {
  ticketNo?: string;
  seatNo?: string;
  status?: string;
  canCki?: boolean;
  /** Why there is no check-in. */
  msg?: string;
  ticketPrice?: number;
  flyDate?: string;
  flightInfo?: TripFlight & {
    airlineCode?: string;
    departTime?: string;
    arrivalDate?: string;
    arrivalTime?: string;
  };
}

/** The upgrade's seat map. Ticket number and date are digits only. */
export interface UpgradeSeatMapQuery {
  flightNo: string;
  tktNumber: string;
  deptAptCode: string;
  arvAptCode: string;
  flightDate: string;
  cabinCode: string;
}
