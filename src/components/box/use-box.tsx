/*
 * Leads from a closed box to the exchange page by way of a stage that decides which layer is
 * shown. Opening requests the content, the opening layer presents it, and the selection sheet then
 * passes the choice on to the page for this type of order. The caller must render the returned
 * layer, and its reload runs when the order may have changed.
 */
import { useRef, useState } from 'react';
import { useChoice } from '@/app/shell/choice';
import { createScreenCheck, NavigationService } from '@/platform/navigation';
import { getExchangeCalculateResultInstant } from '@/services/exchange';
import type { ExchangeChoices } from '@/services/types/exchange';
import type { TradeOrder } from '@/services/types/trade/orders';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { showRefusal } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import type { BoxChoice } from './box-choice';
import { BoxChoices } from './box-choices';
import { BoxOpening } from './box-opening';

type Stage = 'closed' | 'opening' | 'open' | 'choosing';

/**
 * Opens a blind box and lets the user select a destination or day:
 *
 *     const box = useBox(order, reload);
 *
 *     <Button onPress={box.open}>立即查看</Button>
 *     {box.layer}
 */
export function useBox({ id: tradeOrderId, itemBusinessType }: TradeOrder, reload: () => void) {
  const [stage, setStage] = useState<Stage>('closed');
  // Set only while an opened box is being shown or chosen from. It is undefined if the sheet is
  // entered directly through choose.
  const [content, setContent] = useState<ExchangeChoices>();
  const choose = () => setStage('choosing');
  // Sent back by the exchange page to select anew. The old content is dropped first, since it may
  // list flights that are sold out.
  const again = useChoice<true>(() => {
    setContent(undefined);
    choose();
  });

  const isNew = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.newRandom;
  // A ref, because the request's callback must see a close that happened while it was waiting. A
  // state variable would still have the value from the press.
  const isAwaited = useRef(false);
  // Safe to repeat: an open box returns its content again.
  const [open] = useSubmit(async () => {
    isAwaited.current = true;
    setStage('opening');
    // Created before the request, so that it refers to the screen on which the user pressed.
    const isHere = createScreenCheck();
    try {
      const { responseOperate: verdict, ...choices } =
        (await getExchangeCalculateResultInstant({ tradeOrderId })) ?? {};
      if (verdict && !verdict.canBuy) {
        setStage('closed');
        showRefusal(verdict.reason);
      } else if (isAwaited.current && isHere()) {
        setContent(choices);
        setStage('open');
      } else {
        // The user has left. The order then offers the open box.
        setStage('closed');
        reload();
      }
    } catch (error) {
      setStage('closed');
      reload();
      // Passed on after the clean-up, so that the error is not swallowed here.
      throw error;
    }
  });

  function close() {
    // Tells a pending request that its answer is no longer to be shown. It then reloads the order
    // instead.
    isAwaited.current = false;
    setStage('closed');
    // The order has other buttons after the box was opened.
    if (content) reload();
    setContent(undefined);
  }

  function openExchange(choice: Omit<BoxChoice, 'again'>, { openBoxType, onwardInfo }: ExchangeChoices) {
    // The layer must be gone before the next page appears. The selection can return later through
    // `again`, which travels with the choice.
    setStage('closed');
    setContent(undefined);
    const chosen = { ...choice, again };
    if (!isNew) NavigationService.navigate('OrderRandomExchange', { orderId: tradeOrderId, chosen });
    else if (openBoxType === 'DATE_FLIGHT') {
      NavigationService.navigate('OrderNewRandomExchangeFlight', {
        orderId: tradeOrderId,
        chosen: { ...chosen, city: onwardInfo?.arriveCity },
      });
    } else NavigationService.navigate('OrderNewRandomExchange', { orderId: tradeOrderId, chosen });
  }

  // Both opening stages render the same element, so BoxOpening stays mounted and merely receives
  // its choices when they arrive.
  const layer =
    stage === 'opening' || stage === 'open' ? (
      <BoxOpening choices={stage === 'open' ? content : undefined} onPress={choose} onClose={close} />
    ) : stage === 'choosing' ? (
      <BoxChoices
        tradeOrderId={tradeOrderId}
        content={content}
        onClose={close}
        onChosen={openExchange}
        onWished={reload}
      />
    ) : null;
  return { open, choose, layer };
}
