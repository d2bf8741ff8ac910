import type { PaymentOutcome } from './stand-ins';

const OUTCOMES: unknown[] = ['paid', 'cancelled', 'failed'] satisfies PaymentOutcome[];

/** A stand-in for payment apps: a full-screen page of the stand-in back end. */
export function showPaymentApp(order: URLSearchParams): Promise<PaymentOutcome> {
  return new Promise(resolve => {
    const frame = document.createElement('iframe');
    frame.src = `/pages/pay?app=1&payOrderNo=${order.get('payOrderNo')}`;
    frame.title = '支付';
    frame.style.cssText = 'position: fixed; inset: 0; z-index: 10000; width: 100%; height: 100%; border: 0';

    function finish(outcome: PaymentOutcome) {
      window.removeEventListener('message', receive);
      window.removeEventListener('popstate', goBack);
      frame.remove();
      resolve(outcome);
    }
    const receive = ({ source, data }: MessageEvent) => {
      if (source === frame.contentWindow && OUTCOMES.includes(data)) finish(data);
    };
    const goBack = () => finish('cancelled');
    window.addEventListener('message', receive);
    window.addEventListener('popstate', goBack);
    document.body.append(frame);
    frame.focus();
  });
}
