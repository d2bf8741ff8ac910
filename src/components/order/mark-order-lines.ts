import type { TradeOrderLine } from '@/services/types/trade/orders';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';

const { gift, exchange } = ORDER_LINE_BIZ_TYPE;
const EXTRAS: unknown[] = [gift, exchange];

/** Whether a line came with others: as a gift, or at a price that only they made possible. */
export const isExtra = (line?: TradeOrderLine) => EXTRAS.includes(line?.businessType);

export interface MarkedLine extends TradeOrderLine {
  /** The ends of a run of gifts and the like, which share a frame. */
  isFirst?: boolean;
  isLast?: boolean;
}

export const markOrderLines = (lines: TradeOrderLine[] = []): MarkedLine[] =>
  lines.map((line, index) =>
    isExtra(line)
      ? { ...line, isFirst: !isExtra(lines[index - 1]), isLast: !isExtra(lines[index + 1]) }
      : line,
  );
