import type { OrderJourney, OrderTicket } from '@/services/types/flight/orders';
import { sumYuan } from '@/utils/numbers';

export type FarePart = 'price' | 'tax' | 'yq' | 'changePrice' | 'changeFee';

/** Passengers of one kind who paid the same for a flight. */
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
  /** The kind of passenger. */
  type?: string;
}

const FARE: FarePart[] = ['price', 'tax', 'yq'];
/** Of a ticket that is given back: the fare, and what an earlier change cost beside it. */
export const refundParts = ({ changeFee }: NonNullable<OrderTicket['salePrice']>): FarePart[] =>
  changeFee ? [...FARE, 'changeFee'] : FARE;

const TYPES = ['ADT', 'CHD', 'INF', 'GMJC', 'CBBG'];

/** What the tickets for a flight cost. Each counts with its own amounts. */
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

/** Of all parts, or of one. */
export const sumFares = (lines: FareLine[], only?: FarePart) =>
  sumYuan(
    ...lines.flatMap(({ count, amounts }) =>
      amounts.filter(([part]) => !only || part === only).map(([, amount]) => amount * count),
    ),
  );
