import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { MISSING_MODULE } from '@/platform/native-module';
import '@/platform/payment-stand-in';
import type { PaymentOutcome } from '@/platform/stand-ins';
import { standIns } from './stand-ins';

/** Keeps the payment app open until the test calls `finish` or `leave`. */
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
    /** Returns to the app without a result, as with the phone's Home button. */
    leave: () =>
      act(async () => {
        for (const [, listen] of jest.mocked(AppState.addEventListener).mock.calls) listen('active');
      }),
  };
}

/** Simulates a build without the native payment module. */
export function removePaymentApps() {
  standIns.payment.pay = async () => {
    throw Object.assign(new Error('This build lacks it'), { code: MISSING_MODULE });
  };
}
