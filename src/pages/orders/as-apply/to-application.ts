import type { ShopSku } from '@/services/types/item-detail';
import type {
  ApplyType,
  ReverseApplication,
  ReverseOrderLine,
  ReversePreview,
} from '@/services/types/trade/after-sales';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';

/** Description of the problem, with pictures. */
export interface Description {
  text: string;
  images: string[];
}

/** Values of the form. */
export interface Values {
  /** Left out if there is only one reason. */
  reverseReason: string;
  /** Left out for flights. */
  description?: Description;
}

const { random, newRandom } = ITEM_BUSINESS_TYPE_DICT;

/** Returns the reason of an application if it can't be chosen. */
export function reasonFor(itemBusinessType: string | undefined, asType: ApplyType) {
  if (itemBusinessType === random) return 'OTHER';
  if (itemBusinessType === newRandom) return 'REFUND_WITHIN_EXCHANGE_PERIOD';
  return asType === 'SALE_REFUND' ? 'REFUND_ONLY' : undefined;
}

interface Filled extends Partial<Values> {
  asType: ApplyType;
  tradeOrderId: string;
  order: NonNullable<ReversePreview['reverseTradeOrder']>;
  /** Chosen replacements, by id of the order line. */
  wanted: Record<string, ShopSku | undefined>;
  amount?: number;
}

/** Builds the request from the lines of the preview. Each line contains the whole refund. */
export function toApplication(filled: Filled): ReverseApplication {
  const { asType, tradeOrderId, order, description, wanted, amount } = filled;
  const { reverseReason = reasonFor(order.itemBusinessType, asType) } = filled;
  const refund = asType === 'SALE_EXCHANGE' ? {} : { applyRefundAmt: amount };
  const { text = '', images = [] } = description ?? {};
  return {
    id: order.id,
    tradeOrderId: Number(tradeOrderId),
    reverseTradeOrderType: asType,
    reverseReason,
    ...refund,
    baseDataInfo: {
      remarkList: [
        {
          remark: text,
          entityType: 'BUYER',
          attachmentList: { files: images.map(url => ({ url: url.replace(/^https:/, '') })) },
        },
      ],
    },
    reverseTradeOrderLineList: (order.reverseTradeOrderLineList ?? []).map(
      ({ applyRefundAmt: _, ...line }): ReverseOrderLine => ({
        ...line,
        ...refund,
        derivativeShopSku: wanted[String(line.tradeOrderLineId)] ?? line.shopSku,
      }),
    ),
  };
}
