import { useEffect, useState } from 'react';
import { mobileSites, originOf } from '@/app/env/web-sites';
import { useChoice } from '@/app/shell/choice';
import { trustAddress } from '@/app/shell/logged-in-pages';
import { onAppReturn } from '@/platform/app-return';
import { NavigationService, useFrontCheck, useReturn } from '@/platform/navigation';
import { PayChannel } from '@/platform/payment';
import { usePersistFn } from '@/platform/use-persist-fn';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { quietly } from '@/services/quietly';
import { canRetry } from '@/services/request-error';
import {
  postApiTradeOrderPayCloseRecord,
  postApiTradeOrderPayFirstPay,
  postApiTradeOrderPaySecondaryPay,
} from '@/services/trade';
import type { Id } from '@/services/types/query';
import { PAY_CHANNEL_ENUM, PAYMENT_RESULT_STATUS } from '@/utils/constants/payment';
import { useOneTap } from '@/utils/hooks/use-one-tap';
import { refetchScreen } from '@/utils/hooks/use-refetch';
import { getPaymentState } from '@/utils/payments/payment-rules';
import { payOnce } from '@/utils/payments/second-payment';
import { trackEvent } from '@/utils/tracking/track';
import {
  payInApp,
  showGroupIsFull,
  showNotStarted,
  showNoWechat,
  useHasApp,
  waitForPayment,
} from '../pay-in-app';
import { handOver } from './payment-config';

interface Order {
  tradeId: Id;
  contractId: Id;
  paymentOrderId?: Id;
}

/** Whether a web payment has ended, on one of our own pages. Other sites may use the same paths. */
function isPaymentEnd(address: string) {
  const origin = originOf(address);
  return (
    !!origin && mobileSites.includes(origin) && /\/(payresult|checkout)$/.test(new URL(address).pathname)
  );
}

/**
 * Starts a payment in the back end and opens the chosen channel. No other payment can start until it returns.
 * Then the result screen asks whether the money has arrived.
 */
export function useHandlePay({ tradeId, contractId, paymentOrderId }: Order) {
  const isInFront = useFrontCheck();
  const hasAlipay = useHasApp(PayChannel.AliPay);
  const hasWechat = useHasApp(PayChannel.WechatPay);
  const [step, setStep] = useState<'starting' | 'paying'>();
  const order = { tradeId, contractId };

  const showResult = () => {
    if (isInFront()) NavigationService.replace('Checkout', order);
  };
  const handleUrlChange = useChoice((address: string) => {
    if (isPaymentEnd(address)) NavigationService.replaceFlow(['Cashier'], 'Checkout', order);
  });
  // The user may have paid before closing the web page, or in a payment app that returns no result.
  const findPayment = usePersistFn(async () => {
    if (!isInFront()) return;
    const query = { contractId, payUniqueKey: tradeId };
    const earlier = await quietly(() => postApiTradeOrderPaySecondaryPay(query)).catch(() => undefined);
    if (getPaymentState(earlier?.paymentRecordStatus) === PAYMENT_RESULT_STATUS.SUCCESS) showResult();
  });
  useReturn(findPayment);
  useEffect(() => onAppReturn(findPayment), []);

  /** A closed payment can't take money any more. */
  const close = (paymentRecordId?: Id) =>
    postApiTradeOrderPayCloseRecord({ paymentRecordId, tradeContractId: contractId });
  const closeQuietly = (paymentRecordId?: Id) =>
    quietly(() => close(paymentRecordId)).catch(ignoreRequestError);

  async function payInOpenedApp(pay: () => Promise<unknown>, paymentRecordId?: Id) {
    setStep('paying');
    const outcome = await payInApp(pay);
    if (outcome === 'unstarted') {
      await closeQuietly(paymentRecordId);
      return showNotStarted();
    }
    if (outcome !== 'finished') {
      // A payment that can't be closed because it succeeded is shown as paid.
      await close(paymentRecordId).catch(error => {
        if (canRetry(error)) throw error;
      });
    }
    showResult();
  }

  const start = useOneTap(async (payChannel: string) => {
    trackEvent({ eventId: 'PAYMENT', args: { trade_id: tradeId, pay_channel: payChannel } });
    setStep('starting');
    try {
      const payment = (await postApiTradeOrderPayFirstPay({ payChannel, paymentOrderId, contractId })) ?? {};
      if (payment.error) return showGroupIsFull();
      const { paymentRecordId } = payment;
      const handover = handOver(payChannel, payment);
      // The user may have left the cashier meanwhile.
      if (!handover || !isInFront()) {
        await closeQuietly(paymentRecordId);
        return handover ? undefined : showNotStarted();
      }
      if ('pay' in handover) return await waitForPayment(payInOpenedApp(handover.pay, paymentRecordId));
      const url = trustAddress(handover.url);
      NavigationService.push('WebPage', {
        url,
        title: handover.title,
        hideHeader: false,
        handleUrlChange,
      });
    } catch (error) {
      // The order may have been paid or cancelled elsewhere. After the refetch the cashier says so.
      refetchScreen();
      throw error;
    } finally {
      setStep(undefined);
    }
  });

  const handlePay = useOneTap(async (code: string) => {
    if (code === PAY_CHANNEL_ENUM.WECHATPAY_APP && !hasWechat) return showNoWechat();
    const isMissing = code === PAY_CHANNEL_ENUM.ALIPAY_APP && !hasAlipay;
    setStep('starting');
    const pay = () => start(isMissing ? PAY_CHANNEL_ENUM.ALIPAY_WAP : code);
    await payOnce(order, pay).finally(() => setStep(undefined));
  });
  return { handlePay, step };
}
