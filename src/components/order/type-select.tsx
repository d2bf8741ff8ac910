/*
 * Connects the after-sales sheet to an order: it works out which types to offer and where a choice
 * leads. An order with several lines goes to the item selection screen first. With a single line,
 * the server is asked about the application before the form opens. In both cases the sheet closes
 * at the end.
 */
import { useState } from 'react';
import { NavigationService, useLeave } from '@/platform/navigation';
import { postApiTradeReverseBuyerRender } from '@/services/trade';
import type { ApplyType } from '@/services/types/trade/after-sales';
import type { TradeOrder } from '@/services/types/trade/orders';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { useMountCheck } from '@/utils/hooks/use-mount-check';
import { useSubmit } from '@/utils/hooks/use-submit';
import { applyTypesIn, TypeSheet } from './type-sheet';

/** Preselected reason of the application, by type of item. */
const REASONS: Record<string, string | undefined> = {
  [ITEM_BUSINESS_TYPE_DICT.newRandom]: 'REFUND_WITHIN_EXCHANGE_PERIOD',
  PLUS_MEMBER: 'REFUND_ONLY',
};

/** Sheet to select an after-sales type for an order. Then opens the application form. */
export function TypeSelect({ order, onClose }: { order: TradeOrder; onClose: () => void }) {
  const { id, itemBusinessType = '', availableReverseTypes = [], tradeOrderLineList = [] } = order;
  // Marks the pressed row while the request runs.
  const [chosen, setChosen] = useState<ApplyType>();
  const leave = useLeave();
  const isOpen = useMountCheck();
  // A membership can only be refunded.
  const possible = itemBusinessType === 'PLUS_MEMBER' ? ['SALE_REFUND'] : availableReverseTypes;

  const [choose, isLoading] = useSubmit(async (asType: ApplyType) => {
    setChosen(asType);
    // The reason stays undefined for item types that REASONS doesn't list, so nothing is
    // preselected.
    const application = { tradeOrderId: id, asType, reverseReason: REASONS[itemBusinessType] };
    const tradeOrderLineId = tradeOrderLineList[0]?.id ?? '';
    try {
      if (tradeOrderLineList.length > 1) NavigationService.navigate('SelectASItem', application);
      else {
        const reverseTradeOrderLineList = [{ tradeOrderLineId }];
        // If this rejects, the form isn't opened, but the finally block still closes the sheet.
        await postApiTradeReverseBuyerRender({
          reverseTradeOrder: { reverseTradeOrderType: asType, tradeOrderId: id, reverseTradeOrderLineList },
        });
        // If the user closed the sheet during the request, the form must not open on top of what
        // they are doing now.
        if (isOpen())
          leave(() => NavigationService.navigate('AsApply', { ...application, tradeOrderLineId }));
      }
    } finally {
      // The user may have closed this sheet meanwhile, and opened another one.
      if (isOpen()) onClose();
    }
  });

  return (
    <TypeSheet
      types={applyTypesIn(possible)}
      chosen={chosen}
      onChoose={choose}
      onClose={onClose}
      isLoading={isLoading}
    />
  );
}
