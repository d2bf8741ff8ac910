import { showPaymentApp } from './payment-app';
import { registerStandIn } from './stand-ins';

const phone = { pay: showPaymentApp };
registerStandIn('payment', phone);

/** Pays in the stand-in. The signed order is a query string in `sign`, or a record of its fields. */
export const payOnPhone = (order: { sign?: string }) =>
  phone.pay(new URLSearchParams(order.sign ?? (order as Record<string, string>)));
