import type { CabinModel, SeatMapSeat, SeatRow } from '@/services/types/flight/seats';

export const HEADER_HEIGHT = 36;
export const LINE_HEIGHT = 2;
/** Between the rows of a map with prices. Other maps leave no room there. */
export const SPACER_HEIGHT = 4;

export const isSpacer = ({ rowIndex }: SeatRow) => rowIndex === -1;

/** How far below the top of the map a cabin or a row begins. Without one: how high the map is. */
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

/** The letters over a cabin's columns, a blank for each aisle. */
export const lettersOf = ({ rowInfo }: CabinModel) => [
  ...(rowInfo?.[0]?.seatSigns ?? '').replace(/\s+/g, ' '),
];

/** A row's cells. Of aisle cells that follow each other the first stands for all. */
export const withoutWideAisles = (seats: SeatMapSeat[] = [], aisles: string) =>
  seats.filter(
    ({ seatValue }, index) =>
      !aisles.includes(seatValue) || index === 0 || !aisles.includes(seats[index - 1]?.seatValue ?? ''),
  );
