/*
 * Submits the order for an exchange and decides which screen follows. The returned function builds
 * the request, sends it through the service call for the kind of product, logs a masked copy and
 * then reads the reply. An accepted order replaces the exchange screens with the cashier.
 * Otherwise a dialog gives the reason and leads back, either to choose other flights or out of the
 * exchange.
 */
import { sendChoice } from '@/app/shell/choice';
import { useIntl } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { justBefore } from '@/platform/china-time';
import { NavigationService, type RouteName, useLeave } from '@/platform/navigation';
import {
  createFlyfreelyTicketOrder,
  createLuckybagTicketOrder,
  createTicketOrder,
} from '@/services/exchange';
import type { MemberPassenger } from '@/services/types/traveller';
import { useSubmit } from '@/utils/hooks/use-submit';
import { hasNewTicketOrder } from '@/utils/new-orders';
import { sendOnce } from '@/utils/send-once';
import { type ChosenFlight, EXCHANGE_SCREENS, type Exchange, isBox, PICKERS, showProduct } from '../exchange';
import { useExchangeLog } from '../use-exchange-log';
import { maskForLog, toTicketOrder } from './request';

/**
 * CREATE[kind] is called without a check, so a new kind of exchange needs an entry here.
 */
const CREATE = {
  RANDOM_PRODUCT: createTicketOrder,
  NEW_RANDOM_PRODUCT: createTicketOrder,
  LUCKY_BAG: createLuckybagTicketOrder,
  FLY_FREELY: createFlyfreelyTicketOrder,
};

/** Exchanges a product for a ticket order. Repeated taps and late responses don't create a second one. */
export function useCreateTicket(exchange: Exchange, go: ChosenFlight) {
  const { formatMessage } = useIntl();
  const log = useExchangeLog();
  const leave = useLeave();
  const { orderId, kind, info, again } = exchange;

  /** Removes the screens from the stack and goes back. */
  function goBack(screens: readonly RouteName[]) {
    // The screens are dropped first, so that canGoBack and pop work on the stack without them.
    leave(() => {
      NavigationService.dropFromStack(screens);
      // A screen opened by a link has no screen below.
      if (NavigationService.canGoBack()) NavigationService.pop();
      else showProduct(orderId);
    });
  }

  // With canRetry the dialog has two buttons: OK goes back to choose again, Cancel leaves the
  // exchange. Without it there is just OK, which leaves. A missing reason shows as an empty text.
  function explain(reason = '', canRetry: boolean) {
    const ok = formatMessage({ id: 'common.helper.confirm', defaultMessage: '确定' });
    const cancel = formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' });
    Modal.alert({
      title: '',
      remark: reason,
      maskClosable: true,
      direction: 'column',
      actions: [
        {
          text: ok,
          confirm: true,
          onPress: close => {
            close();
            // Bags and passes have a form to choose other flights. For boxes it is in the order.
            goBack(canRetry && !isBox(exchange) ? Object.values(PICKERS) : EXCHANGE_SCREENS);
            // Only OK on a retry reports back through `again`; the other ways out just leave the
            // exchange.
            if (canRetry) sendChoice(again, true);
          },
        },
        ...(canRetry
          ? [
              {
                text: cancel,
                cancel: true,
                onPress: (close: () => void) => {
                  close();
                  goBack(EXCHANGE_SCREENS);
                },
              },
            ]
          : []),
      ],
    });
  }

  return useSubmit(async (passengers: MemberPassenger[], total: number) => {
    const order = toTicketOrder(exchange, go, passengers, total);
    // Taken before the request is sent, so that an order created by this very request counts as
    // new in hasArrived.
    const since = justBefore();
    const inExchanges = {
      text: formatMessage({ id: 'orders.action.showExchange', defaultMessage: '查看兑换详情' }),
      show: () =>
        NavigationService.replaceFlow(EXCHANGE_SCREENS, 'LuckybagExchangeDetail', {
          orderCode: info.sourceOrderCode,
        }),
      // Matches by the source order, because the number of the new ticket order is unknown until a
      // reply arrives.
      hasArrived: () => hasNewTicketOrder(since, { sourceOrderNo: info.sourceOrderCode }),
    };
    // A reply counts as a result if it has an order number or a responseOperate, so a refusal is
    // passed on and explained below.
    const reply = await sendOnce(() => CREATE[kind](order), inExchanges, {
      getResult: answer => answer?.orderNo || answer?.responseOperate,
    });
    log('CREATE_ORDER_IN_PREORDERPAGE', '点击去支付创建订单', { param: maskForLog(order) });

    const { operation, reason } = reply.responseOperate ?? {};
    const { orderNo, itemId, totalPrice: amount, payValidityTime } = reply;
    // RETRY and GO_BACK win even if the reply has an order number. A reply with neither an
    // operation nor a number is explained too, but without the choice to retry.
    if (operation === 'RETRY' || operation === 'GO_BACK' || !orderNo) explain(reason, operation === 'RETRY');
    else {
      // Prevents going back to a finished exchange.
      NavigationService.replaceFlow(EXCHANGE_SCREENS, 'TktCashier', {
        orderNo,
        itemId,
        price: { amount, payValidityTime },
      });
    }
  });
}
