import { plainYuan } from '@/i18n/price';
import type { SeatPriceResult } from '@/services/types/flight/search';
import type { CabinModel, SeatMapSeat, SeatPriceTier } from '@/services/types/flight/seats';

/** The colors of the prices, in order. */
const PRICE_COLORS = [
  '#F2C2C1',
  '#F3CE92',
  '#C2E7A2',
  '#94DDBF',
  '#AEE4F0',
  '#B5CDF6',
  '#D5C6ED',
  '#9FA6C1',
  '#A78BFA',
  '#F472B6',
  '#818CF8',
];
const MAX_SEATS = 6;
const FIRST_TIERS = ['EC1', 'EC1CS', 'EC1MP'];

export const SEAT_SIZE = 24;

/** The cheapest prices include a seat, but not the choice of one. */
export const isWithoutSeats = (tier?: SeatPriceTier) => FIRST_TIERS.includes(tier?.seatSaleRule ?? '');

export const tierOfSeat = (tiers: SeatPriceTier[], seat: SeatMapSeat) =>
  tiers.findIndex(({ seatSaleRule }) => seatSaleRule === seat.seatSaleRule);

/** Reads the prices and seats on sale, in one cabin class or in all. */
export function readSeatSale(
  { airModel, seatPrices = [], cabinLowestPrice = {}, planeType = '' }: SeatPriceResult = {},
  cabinClass?: string,
) {
  const tiers: SeatPriceTier[] = seatPrices
    .filter(tier => !cabinClass || tier.cabinClass === cabinClass)
    .map((tier, index) => ({ ...tier, color: PRICE_COLORS[index] }));
  const isSold = (seat: SeatMapSeat) =>
    tierOfSeat(tiers, seat) >= 0 && (!cabinClass || seat.cabinClass === cabinClass);
  const cabins: CabinModel[] = (tiers.length > 0 ? (airModel?.cabinModels ?? []) : []).map(cabin => ({
    ...cabin,
    rowInfo: cabin.rowInfo?.map(row => ({
      ...row,
      seats: row.seats?.map(seat =>
        seat.seatValue === '*' && !isSold(seat) ? { ...seat, seatValue: 'X' } : seat,
      ),
    })),
  }));
  return {
    tiers,
    cabins,
    /** By `seatSaleRule`. If two prices sell the same seats, the first price's color is used. */
    colors: Object.fromEntries([...tiers].reverse().map(({ seatSaleRule, color }) => [seatSaleRule, color])),
    /** By `seatSaleRule`, like the colors. */
    prices: Object.fromEntries(
      [...tiers].reverse().map(({ seatSaleRule, price }) => [seatSaleRule, plainYuan(price)]),
    ),
    lowPrice: cabinLowestPrice,
    rowHeight: SEAT_SIZE + (planeType.includes('73') ? 30 : 14),
  };
}

export type SeatSale = ReturnType<typeof readSeatSale>;

/** Returns the chosen seats after a press on one, or undefined if no more can be chosen. */
export function tapSeat(chosen: SeatMapSeat[], seat: SeatMapSeat, tier?: SeatPriceTier) {
  if (seat.seatSaleRule !== tier?.seatSaleRule) return [seat];
  const others = chosen.filter(({ seatNo }) => seatNo !== seat.seatNo);
  if (others.length < chosen.length) return others;
  // `remaindNum` may be "A" for plenty. As NaN it sets no limit.
  const isFull = chosen.length >= MAX_SEATS || chosen.length >= Number(tier?.remaindNum);
  return isFull ? undefined : [...chosen, seat];
}
