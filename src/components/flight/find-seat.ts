import type { CabinModel, SeatMapSeat, SeatRow } from '@/services/types/flight/seats';

const isFree = ({ seatValue }: SeatMapSeat) => seatValue === '*';

/** Returns the first row at a price that has a free seat, or else the first row at that price. */
export function findRowOfSeat(cabinModels: CabinModel[], seatSaleRule: string): SeatRow | undefined {
  const rows = cabinModels
    .flatMap(({ rowInfo = [] }) => rowInfo)
    .filter(({ seats }) => seats?.[0]?.seatSaleRule === seatSaleRule);
  return rows.find(({ seats }) => seats?.some(isFree)) ?? rows[0];
}

/** Returns the middle one of the free seats. */
export function findMiddleSeat({ seats = [] }: SeatRow): SeatMapSeat | null {
  const free = seats.filter(isFree);
  return free[Math.floor(free.length / 2)] ?? null;
}

/** Returns the selected seats that are still free, with their current data. */
export function keepFreeSeats(
  chosen: Pick<SeatMapSeat, 'seatNo'>[],
  cabinModels: CabinModel[] = [],
): SeatMapSeat[] {
  const free = cabinModels
    .flatMap(({ rowInfo = [] }) => rowInfo)
    .flatMap(({ seats = [] }) => seats)
    .filter(isFree);
  return chosen.flatMap(({ seatNo }) => free.find(seat => seat.seatNo === seatNo) ?? []);
}
