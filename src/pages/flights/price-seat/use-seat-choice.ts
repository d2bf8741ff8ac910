import { useEffect, useState } from 'react';
import { findMiddleSeat, findRowOfSeat } from '@/components/flight/find-seat';
import type { SeatMapSeat, SeatPriceTier, SeatRow } from '@/services/types/flight/seats';
import { isWithoutSeats, type SeatSale, tapSeat, tierOfSeat } from './seat-sale';

const TAG_SHOWS_FOR = 8000;

/** A price and seats that it sells: whoever chooses one of them gets the other with it. */
export function useSeatChoice({ tiers, cabins }: SeatSale) {
  /** The place of the chosen price, since two may sell the same seats. */
  const [selectIndex, setSelectIndex] = useState(-1);
  const [selectedSeatList, setSelectedSeatList] = useState<SeatMapSeat[]>([]);
  const [lastSelectedSeat, setLastSelectedSeat] = useState<SeatMapSeat>();
  const tier = tiers[selectIndex];

  useEffect(() => {
    if (!lastSelectedSeat) return;
    const timer = setTimeout(() => setLastSelectedSeat(undefined), TAG_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [lastSelectedSeat]);

  return {
    tier,
    selectIndex,
    selectedSeatList,
    /** The seat that shows its price. */
    lastSelectedSeat,

    /** False when nothing changed. */
    chooseSeat(seat: SeatMapSeat) {
      const isChosen = selectedSeatList.some(({ seatNo }) => seatNo === seat.seatNo);
      setLastSelectedSeat(isChosen ? undefined : seat);
      const seats = tapSeat(selectedSeatList, seat, tier);
      if (!seats) return false;
      setSelectedSeatList(seats);
      if (seat.seatSaleRule !== tier?.seatSaleRule) setSelectIndex(tierOfSeat(tiers, seat));
      return true;
    },

    /** Gives the row where the price's seats begin. */
    chooseTier(next: SeatPriceTier): SeatRow | undefined {
      setSelectIndex(tiers.indexOf(next));
      const row = isWithoutSeats(next) ? undefined : findRowOfSeat(cabins, next.seatSaleRule);
      if (next.seatSaleRule !== tier?.seatSaleRule || selectedSeatList.length === 0) {
        const seat = row && findMiddleSeat(row);
        setSelectedSeatList(seat ? [seat] : []);
      }
      return row;
    },
  };
}
