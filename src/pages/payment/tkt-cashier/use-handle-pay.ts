import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useReturn } from '@/platform/navigation';
import { PayChannel, PayMent, PayResultCode } from '@/platform/payment';
import { getOrderDetail, orderPay } from '@/services/flight/flight';
import { quietly } from '@/services/quietly';
import type { OrderPayment, PayWays, StartedPayment } from '@/services/types/flight/orders';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { findTicketPayment } from '@/utils/payment-polling';
import { trackEvent } from '@/utils/tracking/track';
import { type Handover, PaymentConfig } from './payment-config';

export type PayWay = NonNullable<PayWays['channelList']>[number];

interface Purchase {
  order: Omit<OrderPayment, 'payway' | 'payChannel'>;
  itemId?: string;
  anclOrderId?: string;
}

/**
 * Has the back end start a payment and hands it to the chosen channel. Until that has reported back nothing can
 * be paid again, and whether money arrived is for the result's screen to ask.
 */
export function useHandlePay({ order, itemId, anclOrderId }: Purchase) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const hasWechat = useHasWechat();
  const { orderId } = order;
  const [step, setStep] = useState<'starting' | 'paying'>();

  function showResult(status: string, payOrderNo?: string) {
    const params = { tradeId: orderId, status, payOrderNo, itemId, anclOrderId };
    if (navigation.isFocused()) NavigationService.replace('TktCheckout', params);
  }

  async function start(way: PayWay): Promise<StartedPayment | undefined> {
    const { error, resultData } = await orderPay({
      ...order,
      payway: way.payway,
      payChannel: way.paychannel,
    });
    if (!error) return resultData;
    errorModal(
      formatMessage({ id: 'common.modal.tipTitle', defaultMessage: '提示' }),
      formatMessage({ id: 'trade.order.groupError', defaultMessage: '当前拼团人数已满，请重新开团' }),
      () => NavigationService.pop(),
    );
  }

  async function payInApp(pay: () => Promise<unknown>, payOrderNo?: string) {
    setStep('paying');
    try {
      await pay();
    } catch (failure) {
      const { code, message } = failure as { code?: unknown; message?: string };
      if (code === PayResultCode.USER_CANCEL) return showResult(PAYMENT_RESULT_STATUS.FAILED);
      if (message) Toast.info(message);
    }
    showResult(PAYMENT_RESULT_STATUS.PENDING, payOrderNo);
  }

  const followWebCashier = useWebCashier({ orderId, showResult });

  const handlePay = useOneTap(async (way: PayWay) => {
    const channel = way.paychannel ?? '';
    if (channel === PAY_CHANNEL_ENUM.WX_APP && !hasWechat) {
      Toast.info(
        formatMessage({
          id: 'trade.pay.noWechatChooseOther',
          defaultMessage: '您尚未安装微信，请重新选择支付方式',
        }),
      );
      return;
    }
    trackEvent({
      eventId: 'PAYMENT',
      args: { trade_id: orderId, item_id: itemId, ancl_order_id: anclOrderId, pay_channel: channel },
    });
    setStep('starting');
    try {
      const started = await start(way);
      // Who has left meanwhile isn't asked for money any more.
      if (!started || !navigation.isFocused()) return;
      const handover = readHandover(channel, started.payData);
      if (!handover) {
        Toast.fail(
          formatMessage({
            id: 'payment.notStarted',
            defaultMessage: '支付未能开始，请重试或选择其他支付方式',
          }),
        );
      } else if ('pay' in handover) await payInApp(handover.pay, started.payOrderNo);
      else {
        followWebCashier(channel, started.payOrderNo);
        const title = formatMessage({ id: handover.title });
        NavigationService.push('WebPage', { url: handover.url, title, hideHeader: false });
      }
    } finally {
      setStep(undefined);
    }
  });
  return { handlePay, step };
}

function readHandover(channel: string, payData: unknown): Handover | undefined {
  try {
    return PaymentConfig[channel]?.paySuccess(payData);
  } catch {
    return undefined;
  }
}

/** Taken as installed until the phone says something else. */
function useHasWechat() {
  const [hasWechat, setHasWechat] = useState(true);
  useEffect(() => {
    PayMent.checkSupport(PayChannel.WechatPay).then(
      support => setHasWechat(support?.isInstall !== false),
      () => {},
    );
  }, []);
  return hasWechat;
}

interface WebCashier {
  orderId: string;
  showResult: (status: string, payOrderNo?: string) => void;
}

/**
 * A web cashier leads to the result by itself, unless people close it first. Then the back end is asked whether
 * they have paid, and Bestpay's customers are, too.
 */
function useWebCashier({ orderId, showResult }: WebCashier) {
  const { formatMessage } = useIntl();
  const open = useRef<{ channel: string; payOrderNo?: string }>(undefined);

  useReturn(async () => {
    const { channel, payOrderNo } = open.current ?? {};
    open.current = undefined;
    if (!payOrderNo) return;
    const show = () => showResult(PAYMENT_RESULT_STATUS.PENDING, payOrderNo);
    if (channel === PAY_CHANNEL_ENUM.BT_H5) {
      showConfirmDialog(
        formatMessage({ id: 'payment.question.title', defaultMessage: '支付提示' }),
        formatMessage({ id: 'payment.question.text', defaultMessage: '请确认是否已完成支付' }),
        show,
        {
          cancelText: formatMessage({ id: 'payment.question.no', defaultMessage: '未完成支付' }),
          okText: formatMessage({ id: 'payment.question.yes', defaultMessage: '已完成支付' }),
          activeOk: true,
        },
      );
      return;
    }
    const order = await quietly(() => getOrderDetail({ orderNo: orderId })).catch(() => undefined);
    const payment = findTicketPayment(order?.resultData, { payOrderNo });
    if (String(payment?.payStatus) === '1') show();
  });

  return (channel: string, payOrderNo?: string) => {
    open.current = { channel, payOrderNo };
  };
}
