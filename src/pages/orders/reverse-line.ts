import type { ReverseOrder, ReverseOrderLine } from '@/services/types/trade/after-sales';
import type { TradeOrderLine } from '@/services/types/trade/orders';
import { ExchangeProductType } from '@/utils/constants/items';
import { ORDER_LINE_BIZ_TYPE } from '@/utils/constants/trade';

export const isGift = ({ sourceType }: ReverseOrderLine) => sourceType === 'PREFERENTIAL_GIFT';

/** Converts a line of an after-sales order to an order line. The item type comes from the order. */
export const toOrderLine = (
  line: ReverseOrderLine,
  { itemBusinessType }: ReverseOrder = {},
): TradeOrderLine => {
  const { id, shopSku: sku, reverseQty } = line;
  const businessType = isGift(line) ? ORDER_LINE_BIZ_TYPE.gift : (itemBusinessType ?? sku?.businessType);
  // A flight is shown under the name of its product.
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
