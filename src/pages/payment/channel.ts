import type { ImageRequireSource } from 'react-native';
import type { IconName } from '@/components/icon/icon';

/** Where a started payment continues: on a web page, or in an app that returns a result. */
export type Handover = { url: string; title: string } | { pay: () => Promise<unknown> };

export interface PaymentChannel<Order> {
  name: () => string;
  logo?: IconName;
  picture?: ImageRequireSource;
  /** Reads the back end's order for the channel. Throws if it is invalid. */
  paySuccess(order: Order): Handover;
}

/** The supported channels, by code. Others that the back end offers aren't shown. */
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

/** Returns undefined if the back end's order is invalid. */
export function readHandover<Order>(channel: PaymentChannel<Order> | undefined, order: Order) {
  try {
    return channel?.paySuccess(order);
  } catch {
    return undefined;
  }
}
