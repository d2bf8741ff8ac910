import { act } from '@testing-library/react-native';
import { MISSING_MODULE } from '@/platform/native-module';
import '@/platform/payment-stand-in';
import type { PaymentOutcome, StandIns } from '@/platform/stand-ins';
import { HOST } from './backend';

const { standIns } = globalThis as unknown as { standIns: Required<StandIns> };

/** The payment app tells the back end that the money has left. */
export const tellPaid = (payOrderNo?: string | null) =>
  fetch(`${HOST}/stand-in/payments/${payOrderNo}`, {
    method: 'POST',
    body: JSON.stringify({ payStatus: '1' }),
  });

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
  return { opened, finish: (outcome: PaymentOutcome) => act(async () => finish(outcome)) };
}

export const pass = (milliseconds: number) =>
  act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));

/** A phone without the app's part that opens payment apps. */
export function losePaymentApps() {
  standIns.payment.pay = async () => {
    throw Object.assign(new Error('This build lacks it'), { code: MISSING_MODULE });
  };
}
