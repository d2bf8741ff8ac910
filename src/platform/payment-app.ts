import { Alert } from 'react-native';
import { servingOrigin } from './environment-registry';
import type { PaymentOutcome } from './stand-ins';

/** A stand-in for payment apps. Like a real one, it reports the payment to the back end itself. */
export function showPaymentApp(order: URLSearchParams): Promise<PaymentOutcome> {
  const number = order.get('payOrderNo') ?? '';
  const report = (payStatus: string) =>
    fetch(`${servingOrigin()}/stand-in/payments/${number}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ payStatus }),
    });
  return new Promise((resolve, reject) => {
    Alert.alert('支付', number, [
      { text: '取消支付', onPress: () => resolve('cancelled') },
      { text: '支付失败', onPress: () => report('2').then(() => resolve('failed'), reject) },
      { text: '确认支付', onPress: () => report('1').then(() => resolve('paid'), reject) },
    ]);
  });
}
