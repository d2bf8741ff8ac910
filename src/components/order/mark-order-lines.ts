import type { TradeOrderLine } from '@/services/types/trade/orders';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';

const { gift, exchange } = ORDER_LINE_BIZ_TYPE;
const EXTRAS: unknown[] = [gift, exchange];

/** Whether a line is a gift or a discounted add-on to other lines. */
export const isExtra = (line?: TradeOrderLine) => EXTRAS.includes(line?.businessType);

export interface MarkedLine extends TradeOrderLine {
  /** First or last of adjacent extras, which share a frame. */
  isFirst?: boolean;
  isLast?: boolean;
}

export const markOrderLines = (lines: TradeOrderLine[] = []): MarkedLine[] =>
  lines.map((line, index) =>
    isExtra(line)
      ? { ...line, isFirst: !isExtra(lines[index - 1]), isLast: !isExtra(lines[index + 1]) }
      : line,
  );
