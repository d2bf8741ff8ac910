import type { ImageRequireSource } from 'react-native';
import type { IconName } from '@/components/icon/icon';

/** Where a payment goes on once the back end has started it: on a web page, or in an app that reports back. */
export type Handover = { url: string; title: string } | { pay: () => Promise<unknown> };

export interface PaymentChannel<Order> {
  name: () => string;
  logo?: IconName;
  picture?: ImageRequireSource;
  /** Reads the back end's order for the channel, and fails when there is no sense in it. */
  paySuccess(order: Order): Handover;
}

/** The channels that a cashier can handle, by their codes. What else the back end offers isn't shown. */
export type PaymentChannels<Order> = Readonly<Record<string, PaymentChannel<Order> | undefined>>;

export function readText(order: unknown): string {
  if (typeof order !== 'string' || !order) throw new Error('The payment has no order');
  return order;
}

export function readRecord(order: unknown): object {
  if (typeof order !== 'object' || !order) throw new Error('The payment has no order');
  return order;
}

export const openPage = (title: string, url: unknown): Handover => ({ url: readText(url), title });

/** Nothing when the back end's order makes no sense. */
export function readHandover<Order>(channel: PaymentChannel<Order> | undefined, order: Order) {
  try {
    return channel?.paySuccess(order);
  } catch {
    return undefined;
  }
}
