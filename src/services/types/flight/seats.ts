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
  /** -1 for a row without seats. */
  rowIndex: number;
  rowNum?: number | string;
  /** Column letters. Only those of the first row are used. */
  seatSigns?: string;
  /** From left to right, including aisles. */
  seats?: SeatMapSeat[];
}

export interface SeatMapSeat {
  seatNo?: string;
  /** "*" is a free seat, "=" an aisle, "E" and " " an empty space. All other values are occupied seats. */
  seatValue: string;
  /** Price tier of the seat. A row belongs to the tier of its first entry. */
  seatSaleRule?: string;
  cabinClass?: string;
  rowNum?: number | string;
  /** The passenger who has booked the seat. */
  passengerId?: Id;
}

/** A seat price. The booking request uses it like a fare. */
export interface SeatPriceTier extends FlightBrand {
  seatSaleRule: string;
  /** Colour of these seats. Set by the seat map. */
  color?: string;
}
