import { useEffect, useState } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import { postApiTradeReverseBuyerRender } from '@/services/trade';
import type { Id } from '@/services/types/query';
import type { ApplyType, ReverseOrderLine } from '@/services/types/trade/after-sales';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';

export interface ApplicationTarget {
  tradeOrderId: string;
  lineIds: string[];
  asType: ApplyType;
  reverseReason?: string;
}

type Quantities = Record<Id, number | undefined>;

const getPreview = async (...args: Parameters<typeof postApiTradeReverseBuyerRender>) => {
  const { reverseTradeOrder: order, availableReasons = [] } = await postApiTradeReverseBuyerRender(...args);
  return order ? { order, availableReasons } : undefined;
};

/** Loads the preview of an application for the current quantities. */
export function usePreview({ tradeOrderId, lineIds, asType, reverseReason }: ApplicationTarget) {
  /** Quantities that the user has changed, by id of the order line. */
  const [quantities, setQuantities] = useState<Quantities>({});
  const { ask, ...preview } = useLatestAnswer(getPreview);
  const lines = preview.answer?.order.reverseTradeOrderLineList ?? [];
  const shownQuantity = (id: string) =>
    lines.find(({ tradeOrderLineId }) => String(tradeOrderLineId) === id)?.reverseQty;

  const refetch = (changed: Quantities = quantities) => {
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
    // Without a preview, the page shows the error itself.
    return preview.answer ? send() : quietly(send);
  };
  const fetchFirst = usePersistFn(() => {
    refetch();
  });
  useEffect(() => fetchFirst(), []);

  const isStale = preview.loading || !!preview.error;
  return {
    ...preview,
    lines,
    refetch,
    /** Whether the amounts belong to other quantities than those on the screen. */
    isStale,
    /** Returns the quantity to show. The back end may allow less than the user has chosen. */
    quantityOf: ({ tradeOrderLineId = '', reverseQty }: ReverseOrderLine) =>
      (isStale ? quantities[tradeOrderLineId] : undefined) ?? reverseQty,
    setQuantity({ tradeOrderLineId = '' }: ReverseOrderLine, quantity: number) {
      const changed = { ...quantities, [tradeOrderLineId]: quantity };
      setQuantities(changed);
      refetch(changed);
    },
  };
}
