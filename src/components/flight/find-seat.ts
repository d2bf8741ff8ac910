import type { CabinModel, SeatMapSeat, SeatRow } from '@/services/types/flight/seats';

const isFree = ({ seatValue }: SeatMapSeat) => seatValue === '*';

/** The row to show for a chosen price: its first with a free seat, or its first at all. */
export function findRowOfSeat(cabinModels: CabinModel[], seatSaleRule: string): SeatRow | undefined {
  const rows = cabinModels
    .flatMap(({ rowInfo = [] }) => rowInfo)
    .filter(({ seats }) => seats?.[0]?.seatSaleRule === seatSaleRule);
  return rows.find(({ seats }) => seats?.some(isFree)) ?? rows[0];
}

/** The free seat in the middle of a row, the right one of two. */
export function findMiddleSeat({ seats = [] }: SeatRow): SeatMapSeat | null {
  const free = seats.filter(isFree);
  return free[Math.floor(free.length / 2)] ?? null;
}

/** Of chosen seats those that are still free, in their order and as the aircraft has them by now. */
export function stillFree(chosen: SeatMapSeat[], cabinModels: CabinModel[] = []): SeatMapSeat[] {
  const free = cabinModels
    .flatMap(({ rowInfo = [] }) => rowInfo)
    .flatMap(({ seats = [] }) => seats)
    .filter(isFree);
  return chosen.flatMap(({ seatNo }) => free.find(seat => seat.seatNo === seatNo) ?? []);
}
