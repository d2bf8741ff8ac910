import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { MISSING_MODULE } from '@/platform/native-module';
import '@/platform/payment-stand-in';
import type { PaymentOutcome } from '@/platform/stand-ins';
import { standIns } from './stand-ins';

/** Has the payment app wait for its user, who then finishes with an outcome. */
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
    /** Its user comes back by the phone's own keys, and it says nothing. */
    leave: () =>
      act(async () => {
        for (const [, listen] of jest.mocked(AppState.addEventListener).mock.calls) listen('active');
      }),
  };
}

/** A phone without the app's part that opens payment apps. */
export function losePaymentApps() {
  standIns.payment.pay = async () => {
    throw Object.assign(new Error('This build lacks it'), { code: MISSING_MODULE });
  };
}
