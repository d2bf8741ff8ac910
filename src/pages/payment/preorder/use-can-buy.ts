import { useEffect, useRef } from 'react';
import type { Choice } from '@/app/shell/choice';
import { translate } from '@/i18n/intl';
import { NavigationService, type Routes, useLeave } from '@/platform/navigation';
import { usePersistFn } from '@/platform/use-persist-fn';
import type { SavedAddress } from '@/services/types/basic';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';

interface Way {
  selectedId?: number;
  addressType: Routes['CreateAddress']['addressType'];
  /** Gets another address. */
  choice: Choice<SavedAddress>;
}

/** Tells why an order can't be placed like this, and leads on: to another address, or to another try. */
export function useCanBuy(render: PreOrderRender | undefined, way: Way | (() => void)) {
  const leave = useLeave();
  /** What somebody has just read. When another try ends in the same, they can change what they have chosen. */
  const read = useRef<{ reason?: string }>(undefined);
  const judge = usePersistFn(({ buyCanBuyTO: { canBuy, reason, operation } = {} }: PreOrderRender) => {
    const last = read.current;
    read.current = undefined;
    if (canBuy || (last && last.reason === reason)) return undefined;
    const tip = translate('common.modal.tipTitle', '提示');
    const back = translate('common.modal.backBtn', '返回');
    if (operation === '0') return errorModal(tip, reason, () => leave(), { okText: back });
    const isOrdered = operation === '90';
    if (!isOrdered && typeof way === 'function') {
      return errorModal(tip, reason, () => {
        // Nobody gets out of reasons that are others each time.
        if (last) return;
        read.current = { reason };
        way();
      });
    }
    const goOn = () =>
      isOrdered
        ? NavigationService.replace('Orders', { tab: 'shop' })
        : NavigationService.navigate('SelectAddress', { ...(way as Way), routeName: 'SelectAddress' });
    return showConfirmDialog(tip, reason, () => leave(goOn), {
      cancelText: back,
      onCancel: () => leave(),
      activeOk: true,
      okText: isOrdered
        ? translate('payment.showOrders', '查看订单列表')
        : translate('trade.preorder.tipModal.switchAddress', '切换地址'),
    });
  });
  // Each look at the phone brings another answer, whose dialog takes the place of the last one.
  useEffect(() => (render ? judge(render) : undefined), [render]);
}
