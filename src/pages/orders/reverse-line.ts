import type { ReverseOrderLine } from '@/services/types/trade/after-sales';
import type { TradeOrderLine } from '@/services/types/trade/orders';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';

export const isGift = ({ sourceType }: ReverseOrderLine) => sourceType === 'PREFERENTIAL_GIFT';

/** A line of an after-sales order as those of orders are drawn. */
export const toOrderLine = (line: ReverseOrderLine): TradeOrderLine => {
  const { id, shopSku, reverseQty } = line;
  return {
    ...{ id: Number(id), shopSku, tradeQty: reverseQty },
    businessType: isGift(line) ? ORDER_LINE_BIZ_TYPE.gift : shopSku?.businessType,
    priceInfo: { displayUnitAmt: isGift(line) ? 0 : shopSku?.salePrc },
  };
};
