import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { answeredAddress } from '@/app/shell/logged-in-pages';
import { useIntl } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { neverStarted, PayChannel, PayMent, PayResultCode } from '@/platform/payment';
import { orderPay } from '@/services/flight/flight';
import type { OrderPayment, PayWays, StartedPayment } from '@/services/types/flight/payments';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { errorModal, showConfirmDialog } from '@/utils/dialogs';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import {
  findEarlierPayment,
  forgetPayment,
  type OpenPayment,
  rememberPayment,
} from '@/utils/payments/open-payments';
import { trackEvent } from '@/utils/tracking/track';
import { type Handover, PaymentConfig } from './payment-config';
import { useWebCashier } from './use-web-cashier';

export type PayWay = NonNullable<PayWays['channelList']>[number];

interface Purchase {
  order: Omit<OrderPayment, 'payway' | 'payChannel' | 'itemId' | 'anclOrderId'>;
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
  const part = { itemId, anclOrderId };
  const [step, setStep] = useState<'starting' | 'paying'>();

  function showResult(status: string, payOrderNo?: string) {
    const params = { tradeId: orderId, status, payOrderNo, ...part };
    if (navigation.isFocused()) NavigationService.replace('TktCheckout', params);
  }

  async function start(way: PayWay): Promise<StartedPayment | undefined> {
    const { error, resultData } = await orderPay({
      ...order,
      ...part,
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

  const sayNotStarted = () =>
    Toast.fail(
      formatMessage({
        id: 'payment.notStarted',
        defaultMessage: '支付未能开始，请重试或选择其他支付方式',
      }),
    );

  async function payInApp(pay: () => Promise<unknown>, payment: OpenPayment) {
    setStep('paying');
    try {
      await pay();
    } catch (failure) {
      const { code, message } = failure as { code?: unknown; message?: string };
      if (neverStarted(failure)) {
        await forgetPayment(payment);
        return sayNotStarted();
      }
      if (code === PayResultCode.USER_CANCEL) {
        await forgetPayment(payment);
        return showResult(PAYMENT_RESULT_STATUS.FAILED);
      }
      if (message) Toast.info(message);
    }
    showResult(PAYMENT_RESULT_STATUS.PENDING, payment.payOrderNo);
  }

  const followWebCashier = useWebCashier(showResult);

  async function pay(way: PayWay) {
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
      if (!handover) return sayNotStarted();
      const payment = { orderNo: orderId, ...part, payOrderNo: started.payOrderNo };
      await rememberPayment(payment);
      if ('pay' in handover) await payInApp(handover.pay, payment);
      else {
        followWebCashier(channel, payment);
        const title = formatMessage(handover.title);
        NavigationService.push('WebPage', {
          url: answeredAddress(handover.url),
          title,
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
