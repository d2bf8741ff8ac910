import { useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, type RouteName, useLeave } from '@/platform/navigation';
import { postApiTradeReverseBuyerApply } from '@/services/trade';
import type { ReverseApplication } from '@/services/types/trade/after-sales';
import { sendOnce } from '@/utils/send-once';

/** What is left behind once something was applied for. */
const SCREENS: RouteName[] = ['SelectASItem', 'AsApply'];

const showAll = () => NavigationService.replaceFlow(SCREENS, 'AfterSales', {});

/** The back end takes a moment to list what it has accepted. */
const pause = () => new Promise(resolve => setTimeout(resolve, 3000));

/** Applies once, and leads to where the buyer follows what comes of it. */
export function useApply() {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  const [isDone, setIsDone] = useState(false);
  const failed = formatMessage({ id: 'trade.asApply.asFail', defaultMessage: '申请售后失败' });

  /** After a refusal things stand otherwise than on show. */
  async function apply(reverseTradeOrder: ReverseApplication, renew: () => unknown) {
    const send = () => postApiTradeReverseBuyerApply({ reverseTradeOrder });
    const outlook = {
      text: formatMessage({ id: 'orders.apply.showAll', defaultMessage: '查看售后单' }),
      show: showAll,
    };
    const answer = await sendOnce(send, outlook, reason => {
      Toast.info(reason || failed);
      renew();
    });
    if (!answer?.operationFlag) {
      Toast.info(failed);
      return;
    }
    setIsDone(true);
    await pause();
    leave(showAll);
  }
  return { apply, isDone };
}
