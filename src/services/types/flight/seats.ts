import type { Id } from '../query';
import type { FlightBrand } from './search';

export interface SeatMap {
  cabinModels?: CabinModel[];
}

export interface CabinModel {
  /** A key of `CABIN_LEVEL`. */
  cabinClass?: string;
  rowInfo?: SeatRow[];
}

export interface SeatRow {
  /** -1 marks a row without seats. */
  rowIndex: number;
  rowNum?: number | string;
  /** Letters of the columns. Only the first row's are read. */
  seatSigns?: string;
  /** From left to right, aisles included. */
  seats?: SeatMapSeat[];
}

export interface SeatMapSeat {
  seatNo?: string;
  /** "*" is a free seat, "=" an aisle; "E" and " " are no seat; anything else is taken. */
  seatValue: string;
  /** The tier that sells the seat. A row belongs to the tier of its first cell. */
  seatSaleRule?: string;
  cabinClass?: string;
  rowNum?: number | string;
  /** Who sits here, once a booking has given the seat away. */
  passengerId?: Id;
}

/** A price for seats, which the booking takes as a fare. */
export interface SeatPriceTier extends FlightBrand {
  seatSaleRule: string;
  /** The colour of its seats, set by the screen that shows them. */
  color?: string;
}
