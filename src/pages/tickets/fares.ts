import type { OrderJourney, OrderTicket } from '@/services/types/flight/orders';
import { sumYuan } from '@/utils/numbers';

export type FarePart = 'price' | 'tax' | 'yq' | 'changePrice' | 'changeFee';

/** Passengers of the same type who paid the same for a flight. */
export interface FareLine {
  type: string;
  count: number;
  amounts: [part: FarePart, amount: number][];
}

export interface SegmentFare {
  journey: OrderJourney;
  lines: FareLine[];
  total: number;
}

interface PricedTicket extends Pick<OrderTicket, 'salePrice'> {
  /** The passenger type. */
  type?: string;
}

const FARE: FarePart[] = ['price', 'tax', 'yq'];
/** The price parts of a refunded ticket: the fare, and the fee for an earlier change. */
export const refundParts = ({ changeFee }: NonNullable<OrderTicket['salePrice']>): FarePart[] =>
  changeFee ? [...FARE, 'changeFee'] : FARE;

const TYPES = ['ADT', 'CHD', 'INF', 'GMJC', 'CBBG'];

/** Returns the price of the tickets for a flight. Tickets with equal amounts share a line. */
export function toSegmentFare(
  journey: OrderJourney,
  tickets: PricedTicket[],
  partsOf: (price: NonNullable<OrderTicket['salePrice']>) => readonly FarePart[],
): SegmentFare {
  const lines = new Map<string, FareLine>();
  for (const type of TYPES) {
    for (const { salePrice = {} } of tickets.filter(({ type: kind = 'ADT' }) => kind === type)) {
      const amounts = partsOf(salePrice).map((part): [FarePart, number] => [part, salePrice[part] ?? 0]);
      const key = `${type} ${amounts}`;
      const line = lines.get(key) ?? { type, count: 0, amounts };
      line.count++;
      lines.set(key, line);
    }
  }
  return { journey, lines: [...lines.values()], total: sumFares([...lines.values()]) };
}

/** Adds up all parts, or only one. */
export const sumFares = (lines: FareLine[], only?: FarePart) =>
  sumYuan(
    ...lines.flatMap(({ count, amounts }) =>
      amounts.filter(([part]) => !only || part === only).map(([, amount]) => amount * count),
    ),
  );
