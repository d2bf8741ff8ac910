import { Alert } from 'react-native';
import { servingOrigin } from './environment-registry';
import type { PaymentOutcome } from './stand-ins';

/** Stands in for a payment app on a phone. It tells the stand-in back end that money arrived: the app never does. */
export function showPaymentApp(order: URLSearchParams): Promise<PaymentOutcome> {
  const number = order.get('payOrderNo') ?? '';
  const tell = (payStatus: string) =>
    fetch(`${servingOrigin()}/stand-in/payments/${number}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ payStatus }),
    });
  return new Promise((resolve, reject) => {
    Alert.alert('支付', number, [
      { text: '取消支付', onPress: () => resolve('cancelled') },
      { text: '支付失败', onPress: () => tell('2').then(() => resolve('failed'), reject) },
      { text: '确认支付', onPress: () => tell('1').then(() => resolve('paid'), reject) },
    ]);
  });
}
