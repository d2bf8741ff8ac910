import { act } from '@testing-library/react-native';
import { MISSING_MODULE } from '@/platform/native-module';
import '@/platform/payment-stand-in';
import type { PaymentOutcome } from '@/platform/stand-ins';
import { standIns } from './stand-ins';

/** Keeps the payment app open until the test calls `finish`. */
export function holdPaymentApp() {
  const opened: URLSearchParams[] = [];
  let finish: (outcome: PaymentOutcome) => void = () => {};
  standIns.payment.pay = query => {
    opened.push(query);
    return new Promise(resolve => {
      finish = resolve;
    });
  };
  return {
    opened,
    finish: (outcome: PaymentOutcome) => act(async () => finish(outcome)),
  };
}

/** Simulates a build without the native payment module. */
export function removePaymentApps() {
  standIns.payment.pay = async () => {
    throw Object.assign(new Error('This build lacks it'), { code: MISSING_MODULE });
  };
}
