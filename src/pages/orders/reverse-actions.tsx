/*
 * Turns the operations that an after-sales order allows into buttons, for a card in a list or for
 * the detail page. The order names its operations by code, and a table built on each render maps a
 * code to its button. Some buttons navigate, one shows the reason of a rejection, and one opens a
 * sheet kept in local state. Cancelling asks first, then posts, and passes on `refreshData` for
 * the reload.
 */
import { useState } from 'react';
import { type OrderButton, OrderButtons } from '@/components/order/order-buttons';
import { useOrderChange } from '@/components/order/use-order-change';
import { translate } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { NavigationService } from '@/platform/navigation';
import { postApiTradeReverseBuyerRevoke } from '@/services/trade';
import type { ReverseOrder } from '@/services/types/trade/after-sales';
import { TRADE_TYPE } from '@/utils/constants/trade';
import { successModal } from '@/utils/dialogs';
import { sendOnce } from '@/utils/send-once';
import { inAfterSales } from './in-after-sales';
import { SendBackSheet } from './send-back-sheet';

interface ReverseActionsProps {
  order: ReverseOrder;
  /** Whether the buttons are in a list, or in the footer of the detail page. */
  source: 'manage' | 'detail';
  /** Reloads the caller's data. */
  refreshData: () => void;
}

/** Buttons with the actions that an after-sales order allows. */
export function ReverseActions({ order, source, refreshData }: ReverseActionsProps) {
  // Without an `operationList` no operation gets a button, though a card in a list still has the
  // one for details.
  const { id = '', operationList = [], tradeType, derivativeTradeOrderId, baseDataInfo } = order;
  const [isSending, setIsSending] = useState(false);
  const [change, isChanging] = useOrderChange();

  const { auditRejectReason, qcRejectReason } = baseDataInfo?.notes ?? {};
  // `||` rather than `??`, so that an empty audit reason gives way to the one from the inspection.
  const reason = auditRejectReason || qcRejectReason;
  // Both rejection operations share this button, so either shows the same reason. In a list it is
  // `false` and therefore left out.
  const showReason: OrderButton | false = source === 'detail' && {
    label: translate('trade.afterSales.viewReason', '查看原因'),
    type: 'secondary',
    onPress: () => {
      // Without a reason, a press does nothing.
      if (reason) successModal(reason, '', undefined, { activeOk: true });
    },
  };
  // Keyed by operation code. The order of the buttons follows `operationList`, not this table. A
  // code that is unknown or maps to `false` adds nothing: ['checkLogistics', 'other',
  // 'cancelAfterSales'] gives the logistics button, then the one for cancelling.
  const buttons: Record<string, OrderButton | false | undefined> = {
    cancelAfterSales: {
      label: translate('trade.afterSales.cancelReturn', '撤销申请'),
      onPress: () =>
        change({
          question: translate('trade.afterSales.ifSureToCancelApplication', '确定取消申请？'),
          remark: translate('trade.afterSales.closeApply', '取消后售后申请将关闭'),
          no: translate('orders.ask.keepRequest', '取消'),
          yes: translate('orders.ask.withdraw', '确定'),
          async send() {
            // `isDone` is returned only after this resolves. A rejection goes on to `change`.
            await sendOnce(() => postApiTradeReverseBuyerRevoke({ id }), inAfterSales(['ASDetail']));
            return { isDone: true };
          },
          reload: refreshData,
        }),
    },
    confirmReceiveReplacement: derivativeTradeOrderId !== undefined && {
      label: translate('trade.afterSales.confirmReceipt', '确认收货'),
      type: 'secondary',
      // Opens the replacement's own order, not the after-sales order. The check above ensures that
      // its id is there.
      onPress: () => NavigationService.navigate('OrderConfirm', { orderId: derivativeTradeOrderId }),
    },
    checkSellerRejectReason: showReason,
    checkPlatformRejectReason: showReason,
    returnItems: tradeType !== TRADE_TYPE.cbe && {
      label: translate('trade.order.iWantToSend', '我要寄件'),
      type: 'secondary',
      onPress: () => setIsSending(true),
    },
    checkLogistics: {
      label: translate('trade.order.sendAShippment', '查看物流'),
      type: 'secondary',
      // The object travels as JSON in one parameter: for id '12', `sid` is
      // '{"reverseTradeOrderId":"12"}'.
      onPress: () =>
        NavigationService.navigate('OrderLogistics', { sid: JSON.stringify({ reverseTradeOrderId: id }) }),
    },
  };
  // Belongs to no operation code. It comes last in a list and is left out on the detail page,
  // where it would lead to the same page.
  const details: OrderButton = {
    label: translate('trade.afterSales.viewDetail', '查看详情'),
    onPress: () => NavigationService.navigate('ASDetail', { asid: id }),
  };
  return (
    <>
      <OrderButtons
        buttons={[
          ...operationList.flatMap(operation => buttons[operation] || []),
          ...(source === 'manage' ? [details] : []),
        ]}
        footer={source === 'detail'}
      />
      {isSending ? <SendBackSheet roid={id} onClose={() => setIsSending(false)} /> : null}
      <Loading toast visible={isChanging} />
    </>
  );
}
