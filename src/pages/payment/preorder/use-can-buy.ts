import { useEffect, useRef } from 'react';
import { translate } from '@/i18n/intl';
import { NavigationService, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';

/** Values of `operation` that leave only one thing to do. */
const GO_BACK = '0';
const SEE_ORDERS = '90';

/** What may help in other cases. */
type Remedy = { retry: () => void } | { changeAddress: () => void };

/** Explains why the order can't be placed, and offers a way to continue. */
export function useCanBuy(render: PreOrderRender | undefined, remedy: Remedy) {
  const leave = useLeave();
  /**
   * The reason for the last retry. If it fails for the same reason, no dialog keeps the user from changing
   * the choices.
   */
  const retried = useRef<{ reason?: string }>(undefined);
  const judge = usePersistFn(({ buyCanBuyTO: { canBuy, reason, operation } = {} }: PreOrderRender) => {
    const last = retried.current;
    retried.current = undefined;
    if (canBuy || (last && last.reason === reason)) return undefined;

    const tip = translate('common.modal.tipTitle', '提示');
    const back = translate('common.modal.backBtn', '返回');
    if (operation === GO_BACK) return errorModal(tip, reason, () => leave(), { okText: back });
    const ask = (okText: string, onOk: () => void) =>
      showConfirmDialog(tip, reason, () => leave(onOk), {
        cancelText: back,
        onCancel: () => leave(),
        activeOk: true,
        okText,
      });
    if (operation === SEE_ORDERS) {
      return ask(translate('payment.showOrders', '查看订单列表'), () =>
        NavigationService.replace('Orders', { tab: 'shop' }),
      );
    }
    if ('changeAddress' in remedy) {
      return ask(translate('trade.preorder.tipModal.switchAddress', '切换地址'), remedy.changeAddress);
    }
    return errorModal(tip, reason, () => {
      // Retries only once, because the reason may differ each time.
      if (last) return;
      retried.current = { reason };
      remedy.retry();
    });
  });
  // Each answer closes the previous dialog.
  useEffect(() => (render ? judge(render) : undefined), [render]);
}
