import { useRef, useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { type RouteName, useLeave, useReturn } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import { RequestError } from '@/services/request-error';
import { postApiTradeReverseBuyerApply, postApiTradeReverseBuyerRender } from '@/services/trade';
import type { ReverseApplication, ReverseOrderLine } from '@/services/types/trade/after-sales';
import { useMountCheck } from '@/utils/hooks/use-mount-check';
import { sendOnce } from '@/utils/send-once';
import { inAfterSales } from '../in-after-sales';
import { isGift } from '../reverse-line';

/** Screens to remove from the stack after an application. */
const SCREENS: RouteName[] = ['SelectASItem', 'AsApply'];

/** Returns the main item. Its gifts may come first. */
const mainLineOf = (lines: ReverseOrderLine[] = []) => lines.find(line => !isGift(line)) ?? lines[0];

/** Checks whether an application has arrived. If so, less can be applied for than before. */
async function hasArrived(application: ReverseApplication) {
  const { tradeOrderId, reverseTradeOrderType, reverseTradeOrderLineList } = application;
  const { tradeOrderLineId, canReverseQty: before = Infinity } = mainLineOf(reverseTradeOrderLineList) ?? {};
  const query = { tradeOrderId, reverseTradeOrderType, reverseTradeOrderLineList: [{ tradeOrderLineId }] };
  try {
    const { reverseTradeOrder } = await postApiTradeReverseBuyerRender({ reverseTradeOrder: query });
    return (mainLineOf(reverseTradeOrder?.reverseTradeOrderLineList)?.canReverseQty ?? 0) < before;
  } catch (error) {
    // Nothing is left to apply for.
    if (error instanceof RequestError && error.refusal === 'final') return true;
    throw error;
  }
}

/** Sends an application once, and opens the list in which the user can follow it. */
export function useApply() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const isOpen = useMountCheck();
  const [isApplying, setIsApplying] = useState(false);
  const showResult = useRef<() => void>(undefined);
  // Another screen may have covered the form when the list was to open.
  useReturn(() => showResult.current?.());
  const failed = formatMessage({ id: 'trade.asApply.asFail', defaultMessage: '申请售后失败' });

  /** Calls `refetch` after a refusal, because the data on the screen is out of date. */
  async function apply(reverseTradeOrder: ReverseApplication, refetch: () => unknown) {
    const resultScreen = { ...inAfterSales(SCREENS), hasArrived: () => hasArrived(reverseTradeOrder) };
    setIsApplying(true);
    const { operationFlag } = await sendOnce(
      () => postApiTradeReverseBuyerApply({ reverseTradeOrder }),
      resultScreen,
      {
        getResult: answer => answer?.operationFlag !== undefined,
        showError(reason) {
          Toast.info(reason || failed);
          refetch();
        },
      },
    ).catch(error => {
      setIsApplying(false);
      throw error;
    });
    if (!operationFlag) {
      setIsApplying(false);
      Toast.info(failed);
      return;
    }
    // The back end takes a moment to list a new application.
    await pause(3000);
    showResult.current = resultScreen.show;
    // The user may already be filling in another application.
    if (isOpen()) leave(resultScreen.show);
  }
  /** `isApplying` remains true after a success, until the list opens. */
  return { apply, isApplying };
}
