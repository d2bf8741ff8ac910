import { useEffect, useState } from 'react';
import { isSameFare } from '@/components/flight/fare-facts';
import { findMiddleSeat, findRowOfSeat, keepFreeSeats } from '@/components/flight/find-seat';
import type { SeatMapSeat, SeatPriceTier, SeatRow } from '@/services/types/flight/seats';
import { isWithoutSeats, type SeatSale, tapSeat, tierOfSeat } from './seat-sale';

const PRICE_TAG_DURATION = 8000;

/** The chosen price and seats. Choosing one also chooses the other. */
export function useSeatChoice({ tiers, cabins }: SeatSale) {
  const [chosenTier, setChosenTier] = useState<SeatPriceTier>();
  const [chosenSeats, setChosenSeats] = useState<SeatMapSeat[]>([]);
  const [lastSelectedSeat, setLastSelectedSeat] = useState<SeatMapSeat>();
  // The price may have sold out meanwhile, or seats may have been taken.
  const selectIndex = tiers.findIndex(each => chosenTier && isSameFare(each, chosenTier));
  const tier = tiers[selectIndex];
  const selectedSeatList = tier ? keepFreeSeats(chosenSeats, cabins) : [];

  useEffect(() => {
    if (!lastSelectedSeat) return;
    const timer = setTimeout(() => setLastSelectedSeat(undefined), PRICE_TAG_DURATION);
    return () => clearTimeout(timer);
  }, [lastSelectedSeat]);

  return {
    tier,
    selectIndex,
    selectedSeatList,
    /** The seat that shows its price. */
    lastSelectedSeat,

    /** Returns false if nothing changed. */
    chooseSeat(seat: SeatMapSeat) {
      const isChosen = selectedSeatList.some(({ seatNo }) => seatNo === seat.seatNo);
      setLastSelectedSeat(isChosen ? undefined : seat);
      const seats = tapSeat(selectedSeatList, seat, tier);
      if (!seats) return false;
      setChosenSeats(seats);
      if (seat.seatSaleRule !== tier?.seatSaleRule) setChosenTier(tiers[tierOfSeat(tiers, seat)]);
      return true;
    },

    /** Returns the first row with seats of this price. */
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
