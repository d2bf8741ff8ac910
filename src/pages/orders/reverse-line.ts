import type { ReverseOrder, ReverseOrderLine } from '@/services/types/trade/after-sales';
import type { TradeOrderLine } from '@/services/types/trade/orders';
import { ExchangeProductType } from '@/utils/constants/items';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';

export const isGift = ({ sourceType }: ReverseOrderLine) => sourceType === 'PREFERENTIAL_GIFT';

/** A line of an after-sales order as those of orders are drawn. The order says what kind of goods it is about. */
export const toOrderLine = (
  line: ReverseOrderLine,
  { itemBusinessType }: ReverseOrder = {},
): TradeOrderLine => {
  const { id, shopSku: sku, reverseQty } = line;
  const businessType = isGift(line) ? ORDER_LINE_BIZ_TYPE.gift : (itemBusinessType ?? sku?.businessType);
  // A flight has the name of its product.
  const isFlight = ExchangeProductType.includes(businessType ?? '');
  const shopSku = sku && isFlight ? { ...sku, skuName: sku.shopItem?.itemName || sku.skuName } : sku;
  return {
    id: Number(id),
    shopSku,
    tradeQty: reverseQty,
    businessType,
    priceInfo: isGift(line) ? { displayUnitAmt: 0 } : undefined,
  };
};
