import type { CabinModel, SeatMapSeat, SeatRow } from '@/services/types/flight/seats';

export const HEADER_HEIGHT = 36;
export const LINE_HEIGHT = 2;
/** Height between rows of a map with prices. Other maps have no spacers. */
export const SPACER_HEIGHT = 4;

export const isSpacer = ({ rowIndex }: SeatRow) => rowIndex === -1;

/** Returns the top position of a cabin or row within the map. Without `wanted`, returns the height of the map. */
export function topOf(
  cabins: CabinModel[],
  rowHeight: number,
  wanted?: CabinModel | SeatRow,
  spacerHeight = SPACER_HEIGHT,
) {
  let top = 0;
  for (const cabin of cabins) {
    if (cabin === wanted) return top;
    top += HEADER_HEIGHT;
    for (const row of cabin.rowInfo ?? []) {
      if (row === wanted) return top;
      top += isSpacer(row) ? spacerHeight : rowHeight;
    }
    top += LINE_HEIGHT;
  }
  return top;
}

/** Returns the column letters of a cabin, with a blank for each aisle. */
export const lettersOf = ({ rowInfo }: CabinModel) => [
  ...(rowInfo?.[0]?.seatSigns ?? '').replace(/\s+/g, ' '),
];

/**
 * Returns the cells of a row, with one for each aisle. An empty place is part of an aisle, or a missing seat if its
 * column has a letter.
 */
export function cellsOf(seats: SeatMapSeat[] = [], letters = '') {
  const cells = seats.map((seat, column) => ({
    seat,
    isAisle: seat.seatValue === '=' || (seat.seatValue === 'E' && !letters[column]?.trim()),
  }));
  return cells.filter(({ isAisle }, column) => !isAisle || !cells[column - 1]?.isAisle);
}
