import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { type RouteName, useLeave } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import { RequestError } from '@/services/request-error';
import { postApiTradeReverseBuyerApply, postApiTradeReverseBuyerRender } from '@/services/trade';
import type { ReverseApplication, ReverseOrderLine } from '@/services/types/trade/after-sales';
import { sendOnce } from '@/utils/send-once';
import { inAfterSales } from '../in-after-sales';
import { isGift } from '../reverse-line';

/** What is left behind once something was applied for. */
const SCREENS: RouteName[] = ['SelectASItem', 'AsApply'];

/** What is applied for. Gifts that go back with it may be named first. */
const mainOf = (lines: ReverseOrderLine[] = []) => lines.find(line => !isGift(line)) ?? lines[0];

/** Whether less can be applied for than before. */
async function hasArrived(application: ReverseApplication) {
  const { tradeOrderId, reverseTradeOrderType, reverseTradeOrderLineList } = application;
  const { tradeOrderLineId, canReverseQty: before = Infinity } = mainOf(reverseTradeOrderLineList) ?? {};
  const asked = { tradeOrderId, reverseTradeOrderType, reverseTradeOrderLineList: [{ tradeOrderLineId }] };
  try {
    const { reverseTradeOrder } = await postApiTradeReverseBuyerRender({ reverseTradeOrder: asked });
    return (mainOf(reverseTradeOrder?.reverseTradeOrderLineList)?.canReverseQty ?? 0) < before;
  } catch (error) {
    // Nothing is left to apply for.
    if (error instanceof RequestError && error.refusal === 'final') return true;
    throw error;
  }
}

/** Applies once, and leads to where the buyer follows what comes of it. */
export function useApply() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const [isDone, setIsDone] = useState(false);
  const failed = formatMessage({ id: 'trade.asApply.asFail', defaultMessage: '申请售后失败' });

  /** After a refusal things stand otherwise than on show. */
  async function apply(reverseTradeOrder: ReverseApplication, renew: () => unknown) {
    const resultScreen = { ...inAfterSales(SCREENS), hasArrived: () => hasArrived(reverseTradeOrder) };
    const { operationFlag } = await sendOnce(
      () => postApiTradeReverseBuyerApply({ reverseTradeOrder }),
      resultScreen,
      {
        getResult: answer => answer?.operationFlag !== undefined,
        showError(reason) {
          Toast.info(reason || failed);
          renew();
        },
      },
    );
    if (!operationFlag) {
      Toast.info(failed);
      return;
    }
    setIsDone(true);
    // The back end takes a moment to list what it has accepted.
    await pause(3000);
    leave(resultScreen.show);
  }
  return { apply, isDone };
}
