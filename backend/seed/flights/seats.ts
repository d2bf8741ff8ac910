import type { CabinClass } from '@/services/types/flight/search';
import type { CabinModel, SeatMap, SeatRow } from '@/services/types/flight/seats';
import { isSoldBySeat, type Sales } from './fares';
import { type Departure, seededRandom } from './network';

interface Cabin {
  cabinClass: CabinClass;
  /** Columns from left to right. "=" is the aisle, a space means no seat. */
  columns: string;
  rows: [first: number, last: number];
}

const NARROW_BODY: Cabin[] = [
  { cabinClass: 'C', columns: 'A C=D F', rows: [1, 2] },
  { cabinClass: 'W', columns: 'ABC=DEF', rows: [11, 14] },
  { cabinClass: 'Y', columns: 'ABC=DEF', rows: [31, 52] },
];

const CABINS: Record<string, Cabin[]> = {
  '737-800': NARROW_BODY,
  A320neo: NARROW_BODY,
  'A330-300': [
    { cabinClass: 'C', columns: 'AC=DG=HK', rows: [1, 5] },
    { cabinClass: 'W', columns: 'AC=DEFG=HK', rows: [11, 14] },
    { cabinClass: 'Y', columns: 'AC=DEFG=HK', rows: [31, 60] },
  ],
};

/** Returns the seat category of a row. */
function tierOf({ cabinClass, rows: [first, last] }: Cabin, row: number) {
  if (cabinClass !== 'Y') return `${cabinClass === 'C' ? 'B' : 'W'}C1`;
  const place = (row - first) / (last - first + 1);
  return place < 0.25 ? 'EC4' : place < 0.6 ? 'EC3' : 'EC2';
}

/** Index of the row behind the emergency exits. */
const exitOf = ({ rows: [first, last] }: Cabin) => Math.floor((last - first + 1) / 2);

function createRow(departure: Departure, cabin: Cabin, rowIndex: number, sales?: Sales): SeatRow {
  const { cabinClass, columns } = cabin;
  const seatSaleRule = isSoldBySeat(departure) ? tierOf(cabin, rowIndex) : undefined;
  const isAtExit = cabinClass === 'Y' && rowIndex === cabin.rows[0] + exitOf(cabin);
  return {
    rowIndex,
    rowNum: rowIndex,
    seatSigns: columns.replaceAll('=', ' '),
    seats: [...columns].map((column, place) => {
      const seatNo = `${rowIndex}${column}`;
      // The row at the exits has no window seats.
      const isMissing = isAtExit && (place === 0 || place === columns.length - 1);
      const isSeat = /\w/.test(column) && !isMissing;
      // Seats at the back are taken first.
      const isTaken =
        seededRandom(seatNo + departure.key) < 0.25 + rowIndex / 200 || sales?.seats.includes(seatNo);
      return {
        seatNo: isSeat ? seatNo : undefined,
        seatValue: isSeat ? (isTaken ? 'X' : '*') : isMissing ? 'E' : column,
        seatSaleRule,
        cabinClass,
        rowNum: rowIndex,
      };
    }),
  };
}

const SPACER: SeatRow = { rowIndex: -1, seats: [] };

function createCabin(departure: Departure, cabin: Cabin, sales?: Sales): CabinModel {
  const [first, last] = cabin.rows;
  const rows = Array.from({ length: last - first + 1 }, (_, index) =>
    createRow(departure, cabin, first + index, sales),
  );
  // Adds space at the emergency exits.
  const exit = exitOf(cabin);
  return {
    cabinClass: cabin.cabinClass,
    rowInfo: cabin.cabinClass === 'Y' ? [...rows.slice(0, exit), SPACER, ...rows.slice(exit)] : rows,
  };
}

/** Returns the seat map of one or all cabins. The parent airline doesn't share its seat maps. */
export function seatMapOf(departure: Departure, sales?: Sales, cabinClass?: string): SeatMap | undefined {
  const { operator, features, planeType } = departure;
  if (operator === 'DQ' || features.includes('noSeatMap')) return;
  const cabins = (CABINS[planeType] ?? NARROW_BODY).filter(
    cabin => !cabinClass || cabin.cabinClass === cabinClass,
  );
  return { cabinModels: cabins.map(cabin => createCabin(departure, cabin, sales)) };
}
