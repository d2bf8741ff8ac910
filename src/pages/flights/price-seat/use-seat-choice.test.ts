/*
 * Checks how the choice of a price and the choice of seats affect each other, without rendering a
 * page. The small builders make an answer, `readSeatSale` turns it into a sale, and the hook runs
 * on that sale. Reloads are played by rendering the hook again with a new sale.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { SeatPriceTier, SeatRow } from '@/services/types/flight/seats';
import { readSeatSale } from './seat-sale';
import { useSeatChoice } from './use-seat-choice';

/**
 * The default `'A'` for `remaindNum` sets no limit. The product code comes from the price, so two
 * tiers with the same `seatSaleRule` still differ.
 */
const tier = (seatSaleRule: string, price: number, remaindNum = 'A', cabinClass = 'Y') =>
  ({ seatSaleRule, price, remaindNum, cabinClass, seatProductCode: `${price}` }) as SeatPriceTier;

/**
 * Each character is one seat, lettered from A. `row(51, '**X*', 'EC2')` makes 51A, 51B and 51D
 * free and 51C taken, and eight characters are the most that get a letter.
 */
const row = (rowIndex: number, values: string, seatSaleRule: string, cabinClass = 'Y'): SeatRow => ({
  rowIndex,
  seats: [...values].map((seatValue, index) => ({
    seatNo: `${rowIndex}${'ABCDEFGH'[index]}`,
    seatValue,
    seatSaleRule,
    cabinClass,
  })),
});

/**
 * EC2 appears at two prices with two seats left each. Row 31 is full, so the first free EC3 seats
 * are in row 32.
 */
const answer = {
  seatPrices: [
    tier('EC1', 400),
    tier('EC2', 500, '2'),
    tier('EC2', 600, '2'),
    tier('EC3', 700),
    tier('WC1', 900, 'A', 'W'),
  ],
  airModel: {
    cabinModels: [
      { rowInfo: [row(11, '***', 'WC1', 'W')] },
      { rowInfo: [row(31, 'XXX', 'EC3'), row(32, '********', 'EC3'), row(51, '**X*', 'EC2')] },
    ],
  },
};

/** Runs the steps: a number chooses a price by index, a text chooses a seat by number. */
function choose(steps: (number | string)[], cabinClass?: string) {
  const sale = readSeatSale(answer, cabinClass);
  const { result } = renderHook(() => useSeatChoice(sale));
  const seats = sale.cabins.flatMap(({ rowInfo = [] }) => rowInfo).flatMap(({ seats = [] }) => seats);
  // Each step has its own `act`, so the hook has rendered again and `result.current` is fresh
  // before the next one.
  for (const step of steps) {
    act(() => {
      const chosen = typeof step === 'number' ? sale.tiers[step] : undefined;
      const seat = seats.find(({ seatNo }) => seatNo === step);
      if (chosen) result.current.chooseTier(chosen);
      if (seat) result.current.chooseSeat(seat);
    });
  }
  const { tier: last, selectedSeatList } = result.current;
  return [last?.price, selectedSeatList.map(({ seatNo }) => seatNo).join(' ')];
}

// Indexes count all five tiers here. In the fourth case 51A picks the first EC2 price, 500. Step 2
// then picks 600, which keeps the seat because the rule is the same, and 51B joins it.
test.each<[string, (number | string)[], number, string]>([
  ['a price chooses the middle seat of its first row with a free one', [3], 700, '32E'],
  ['a seat chooses its price', ['51A'], 500, '51A'],
  ['a seat of another price replaces all chosen seats', ['51A', '51B', '32A'], 700, '32A'],
  ['of two prices for the same seats the chosen one stays', ['51A', 2, '51B'], 600, '51A 51B'],
  ['no more seats than the price has left', ['51A', '51B', '51D'], 500, '51A 51B'],
  ['six seats at most', ['32A', '32B', '32C', '32D', '32E', '32F', '32G'], 700, '32A 32B 32C 32D 32E 32F'],
  ['a price without a choice of seats drops them', ['51A', 0], 400, ''],
  ['a price stays chosen without its last seat', ['51A', '51A'], 500, ''],
])('%s', (_, steps, price, seats) => {
  expect(choose(steps)).toEqual([price, seats]);
});

test('after a reload, sold-out prices and taken seats are no longer chosen', () => {
  const { result, rerender } = renderHook(useSeatChoice, { initialProps: readSeatSale(answer) });
  const choice = () => [
    result.current.tier?.price,
    ...result.current.selectedSeatList.map(({ seatNo }) => seatNo),
  ];
  // These seats are new objects, not those of the sale, so the choice has to match them by number
  // and rule.
  const { seats = [] } = row(32, '********', 'EC3');
  for (const seat of seats.slice(4, 6)) act(() => void result.current.chooseSeat(seat));
  expect(choice()).toEqual([700, '32E', '32F']);

  // 32E is now taken. Leaving out EC1 also moves EC3 from index 3 to 2, and it must still be
  // found.
  const airModel = { cabinModels: [{ rowInfo: [row(32, '****X***', 'EC3')] }] };
  rerender(readSeatSale({ seatPrices: answer.seatPrices.slice(1), airModel }));
  expect(choice()).toEqual([700, '32F']);
  // Keeps EC1 and both EC2 prices only. Without its tier, 32F is dropped too, though it's still
  // free.
  rerender(readSeatSale({ seatPrices: answer.seatPrices.slice(0, 3), airModel }));
  expect(choice()).toEqual([undefined]);
});

// The other cabin stays in the list with its free seats marked `X`, so the map keeps its full
// length.
test('in one cabin class, seats of the others count as taken', () => {
  const { tiers, cabins } = readSeatSale(answer, 'W');
  expect(tiers.map(({ price }) => price)).toEqual([900]);
  const free = cabins.map(({ rowInfo }) =>
    rowInfo?.some(({ seats }) => seats?.some(({ seatValue }) => seatValue === '*')),
  );
  expect(free).toEqual([true, false]);
});
