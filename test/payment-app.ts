import { act, waitFor } from '@testing-library/react-native';
import { MISSING_MODULE } from '@/platform/native-module';
import '@/platform/payment-stand-in';
import type { PaymentOutcome } from '@/platform/stand-ins';
import { reportPayment } from './backend';
import { standIns } from './stand-ins';

/** Keeps the payment app open until the test calls `pay` or `finish`. */
export function holdPaymentApp() {
  const opened: URLSearchParams[] = [];
  let close: ((outcome: PaymentOutcome) => void) | undefined;
  standIns.payment.pay = query => {
    opened.push(query);
    return new Promise(resolve => {
      close = resolve;
    });
  };

  const finish = (outcome: PaymentOutcome) =>
    act(async () => {
      close?.(outcome);
      close = undefined;
    });
  return {
    opened,
    finish,
    /** Waits for the payment app, and pays. */
    async pay() {
      await waitFor(() => expect(close).toBeDefined());
      await reportPayment(opened.at(-1)?.get('payOrderNo'));
      await finish('paid');
    },
  };
}

/** Simulates a build without the native payment module. */
export function removePaymentApps() {
  standIns.payment.pay = async () => {
    throw Object.assign(new Error('This build lacks it'), { code: MISSING_MODULE });
  };
}
