import { showPaymentApp } from './payment-app';
import { registerStandIn } from './stand-ins';

const phone = { pay: showPaymentApp };
registerStandIn('payment', phone);

/** What the back end signed for a payment app is a query in one text, or its fields. */
export const payOnPhone = (order: { sign?: string }) =>
  phone.pay(new URLSearchParams(order.sign ?? (order as Record<string, string>)));
