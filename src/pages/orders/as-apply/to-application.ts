import type { ShopSku } from '@/services/types/item-detail';
import type {
  ApplyType,
  ReverseApplication,
  ReverseOrderLine,
  ReversePreview,
} from '@/services/types/trade/after-sales';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';

/** What is wrong, in words and pictures. */
export interface Description {
  text: string;
  images: string[];
}

/** What people fill in. */
export interface Values {
  /** Some have only one. */
  reverseReason: string;
  /** Flights need none. */
  description?: Description;
}

const { random, newRandom } = ITEM_BUSINESS_TYPE_DICT;

/** The reason that an application has, where the buyer doesn't choose it. */
export function reasonFor(itemBusinessType: string | undefined, asType: ApplyType) {
  if (itemBusinessType === random) return 'OTHER';
  if (itemBusinessType === newRandom) return 'REFUND_WITHIN_EXCHANGE_PERIOD';
  return asType === 'SALE_REFUND' ? 'REFUND_ONLY' : undefined;
}

interface Filled extends Partial<Values> {
  asType: ApplyType;
  tradeOrderId: string;
  order: NonNullable<ReversePreview['reverseTradeOrder']>;
  /** By the line of the order. */
  wanted: Record<string, ShopSku | undefined>;
  amount?: number;
}

/** An application as the back end wants it: its preview's lines, each with the whole refund. */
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
