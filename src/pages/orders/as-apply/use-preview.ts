import { useEffect, useState } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import { postApiTradeReverseBuyerRender } from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { ApplyType, ReverseOrderLine } from '@/services/types/trade/after-sales';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';

export interface Asked {
  tradeOrderId: string;
  lineIds: string[];
  asType: ApplyType;
  reverseReason?: string;
}

type Quantities = Record<Id, number | undefined>;

const getPreview = async (...question: Parameters<typeof postApiTradeReverseBuyerRender>) => {
  const { reverseTradeOrder: order, availableReasons = [] } = await postApiTradeReverseBuyerRender(
    ...question,
  );
  return order ? { order, availableReasons } : undefined;
};

/** What an application would come to, for the quantities of the moment. */
export function usePreview({ tradeOrderId, lineIds, asType, reverseReason }: Asked) {
  /** What the buyer has changed, by the line of the order. */
  const [quantities, setQuantities] = useState<Quantities>({});
  const { ask, ...preview } = useLatestAnswer(getPreview);
  const lines = preview.answer?.order.reverseTradeOrderLineList ?? [];
  const shownQuantity = (id: string) =>
    lines.find(({ tradeOrderLineId }) => String(tradeOrderLineId) === id)?.reverseQty;

  const renew = (changed: Quantities = quantities) => {
    const send = () =>
      ask({
        reverseTradeOrder: {
          reverseTradeOrderType: asType,
          tradeOrderId,
          reverseTradeOrderLineList: lineIds.map(id => ({
            tradeOrderLineId: Number(id),
            reverseQty: changed[id] ?? shownQuantity(id),
          })),
          ...(reverseReason && { reverseReason }),
        },
      });
    // An empty page says itself what failed.
    return preview.answer ? send() : quietly(send);
  };
  const begin = usePersistFn(() => {
    renew();
  });
  useEffect(() => begin(), []);

  const isOld = preview.loading || !!preview.error;
  return {
    ...preview,
    lines,
    renew,
    /** The amounts on show don't belong to the quantities on show. */
    isOld,
    /** The back end may allow less than the buyer wants. */
    quantityOf: ({ tradeOrderLineId = '', reverseQty }: ReverseOrderLine) =>
      (isOld ? quantities[tradeOrderLineId] : undefined) ?? reverseQty,
    setQuantity({ tradeOrderLineId = '' }: ReverseOrderLine, quantity: number) {
      const changed = { ...quantities, [tradeOrderLineId]: quantity };
      setQuantities(changed);
      renew(changed);
    },
  };
}
