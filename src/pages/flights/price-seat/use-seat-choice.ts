import { useEffect, useState } from 'react';
import { isSameFare } from '@/components/flight/fare-facts';
import { findMiddleSeat, findRowOfSeat, keepFreeSeats } from '@/components/flight/find-seat';
import type { SeatMapSeat, SeatPriceTier, SeatRow } from '@/services/types/flight/seats';
import { isWithoutSeats, type SeatSale, tapSeat, tierOfSeat } from './seat-sale';

const TAG_SHOWS_FOR = 8000;

/** The chosen price and seats. Choosing one of them chooses the other with it. */
export function useSeatChoice({ tiers, cabins }: SeatSale) {
  const [chosenTier, setChosenTier] = useState<SeatPriceTier>();
  const [chosenSeats, setChosenSeats] = useState<SeatMapSeat[]>([]);
  const [lastSelectedSeat, setLastSelectedSeat] = useState<SeatMapSeat>();
  // The price may be sold out by now, or seats taken.
  const selectIndex = tiers.findIndex(each => chosenTier && isSameFare(each, chosenTier));
  const tier = tiers[selectIndex];
  const selectedSeatList = tier ? keepFreeSeats(chosenSeats, cabins) : [];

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
      setChosenSeats(seats);
      if (seat.seatSaleRule !== tier?.seatSaleRule) setChosenTier(tiers[tierOfSeat(tiers, seat)]);
      return true;
    },

    /** Gives the row where the price's seats begin. */
    chooseTier(next: SeatPriceTier): SeatRow | undefined {
      setChosenTier(next);
      const row = isWithoutSeats(next) ? undefined : findRowOfSeat(cabins, next.seatSaleRule);
      if (next.seatSaleRule !== tier?.seatSaleRule || selectedSeatList.length === 0) {
        const seat = row && findMiddleSeat(row);
        setChosenSeats(seat ? [seat] : []);
      }
      return row;
    },
  };
}
