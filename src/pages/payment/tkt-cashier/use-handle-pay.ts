import { useRef, useState } from 'react';
import { trustAddress } from '@/app/shell/logged-in-pages';
import { useIntl } from '@/i18n/intl';
import { NavigationService, useFrontCheck } from '@/platform/navigation';
import { PayChannel } from '@/platform/payment';
import { orderPay } from '@/services/flight/flight';
import type { OrderPayment, PayWays, StartedPayment } from '@/services/types/flight/payments';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import {
  findEarlierPayment,
  forgetPayment,
  type OpenPayment,
  rememberPayment,
} from '@/utils/payments/open-payments';
import { trackEvent } from '@/utils/tracking/track';
import { readHandover } from '../channel';
import {
  payInApp,
  showGroupIsFull,
  showNotStarted,
  showNoWechat,
  useHasApp,
  waitForPayment,
} from '../pay-in-app';
import { PaymentConfig } from './payment-config';
import { useLeftPayment } from './use-left-payment';

export type PayWay = NonNullable<PayWays['channelList']>[number];

interface Purchase {
  order: Omit<OrderPayment, 'payway' | 'payChannel' | 'itemId' | 'anclOrderId'>;
  itemId?: string;
  anclOrderId?: string;
}

/**
 * Starts a payment in the back end and opens the chosen channel. No other payment can start until it returns.
 * Then the result screen asks whether the money has arrived.
 */
export function useHandlePay({ order, itemId, anclOrderId }: Purchase) {
  const { formatMessage } = useIntl();
  const isInFront = useFrontCheck();
  const hasWechat = useHasApp(PayChannel.WechatPay);
  const { orderId } = order;
  const part = { itemId, anclOrderId };
  const [step, setStep] = useState<'starting' | 'paying'>();
  const latest = useRef<OpenPayment>(undefined);

  function showResult(status: string, payOrderNo?: string) {
    const params = { tradeId: orderId, reported: { status }, payOrderNo, ...part };
    if (isInFront()) NavigationService.replace('TktCheckout', params);
  }

  async function start(way: PayWay): Promise<StartedPayment | undefined> {
    const { error, resultData } = await orderPay({
      ...order,
      ...part,
      payway: way.payway,
      payChannel: way.paychannel,
    });
    if (!error) return resultData ?? {};
    showGroupIsFull();
  }

  async function payInOpenedApp(pay: () => Promise<unknown>, payment: OpenPayment) {
    setStep('paying');
    latest.current = payment;
    const outcome = await payInApp(pay);
    // The user returned without this result, and is already paying again.
    if (latest.current !== payment) return;
    if (outcome === 'finished') return showResult(PAYMENT_RESULT_STATUS.PENDING, payment.payOrderNo);
    if (outcome === 'failed') return showResult(PAYMENT_RESULT_STATUS.FAILED, payment.payOrderNo);
    await forgetPayment(payment);
    if (outcome === 'unstarted') showNotStarted();
    else showResult(PAYMENT_RESULT_STATUS.FAILED);
  }

  const follow = useLeftPayment(showResult);

  async function pay(way: PayWay) {
    const channel = way.paychannel ?? '';
    if (channel === PAY_CHANNEL_ENUM.WX_APP && !hasWechat) return showNoWechat();
    trackEvent({
      eventId: 'PAYMENT',
      args: { trade_id: orderId, item_id: itemId, ancl_order_id: anclOrderId, pay_channel: channel },
    });
    setStep('starting');
    try {
      const started = await start(way);
      // The user may have left the cashier meanwhile.
      if (!started || !isInFront()) return;
      const handover = readHandover(PaymentConfig[channel], started.payData);
      if (!handover) return showNotStarted();
      const payment = { orderNo: orderId, ...part, payOrderNo: started.payOrderNo };
      await rememberPayment(payment);
      follow(channel, payment);
      if ('pay' in handover) await waitForPayment(payInOpenedApp(handover.pay, payment));
      else {
        NavigationService.push('WebPage', {
          url: trustAddress(handover.url),
          title: handover.title,
          hideHeader: false,
        });
      }
    } finally {
      setStep(undefined);
    }
  }
  const payAgain = useOneTap(pay);

  const handlePay = useOneTap(async (way: PayWay) => {
    setStep('starting');
    const earlier = await findEarlierPayment({ orderNo: orderId, ...part }).finally(() => setStep(undefined));
    if (!earlier) return pay(way);
    const show = () => showResult(earlier.status, earlier.payOrderNo);
    if (earlier.status === PAYMENT_RESULT_STATUS.SUCCESS) return show();
    showConfirmDialog(
      formatMessage({ id: 'payment.question.title', defaultMessage: '支付提示' }),
      formatMessage({
        id: 'payment.again.text',
        defaultMessage: '上一笔支付的结果还在确认中，再次支付可能会重复扣款',
      }),
      show,
      {
        cancelText: formatMessage({ id: 'payment.again.yes', defaultMessage: '仍要支付' }),
        onCancel: () => payAgain(way),
        okText: formatMessage({ id: 'payment.again.no', defaultMessage: '查看支付结果' }),
        activeOk: true,
      },
    );
  });
  return { handlePay, step };
}
